/*
 * Lays out one event as a grid: the time at the left with the alert button under it, the tags,
 * name and content in the middle, and an optional action button at the right. The button's type
 * picks its icon and colours from buttonLooks. Whether there is a button is decided once and
 * handed to Row, so that the third column and the button come and go together. The row keeps no
 * state of its own, and presses go straight to the handlers in the props.
 */
import type { ReactNode } from 'react';
import { mirror } from '~/core/constants/mirror';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { touchTarget } from '~/theme/touchTarget';
import { CircleButton } from '../button/CircleButton';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { keepFocusNearby } from '../page/keepFocusNearby';
import { Body2, H5, Label } from '../typography/Typography';

/**
 * These keys are the values of eventButton.type, so a new one also needs an entry in buttonLooks,
 * where EventRow looks it up.
 */
export const EVENT_BUTTON_TYPES = mirror('ADD', 'CHECKMARK', 'PENDING', 'REMOVE');

const { tileBadge } = theme;

/**
 * CHECKMARK and PENDING share an icon and differ only in their colours. The icon elements are
 * created once and reused by every row.
 */
const buttonLooks = {
  ADD: { icon: <Icons.Plus />, color: theme.primary, background: theme.lightGray },
  CHECKMARK: { icon: <Icons.Checkmark />, color: theme.checkMarkIconColor, background: theme.secondary },
  PENDING: { icon: <Icons.Checkmark />, color: theme.primary, background: 'none' },
  REMOVE: { icon: <Icons.Close />, color: theme.primary, background: 'none' },
};

/**
 * With a button the two grid rows read "time mainContent button" and "alert mainContent button".
 * Without one, the last word and the 2.5rem column are both dropped; dropping just one would leave
 * the areas and the columns out of step.
 */
const Row = styled('div')<{ $hasButton: boolean }>(({ $hasButton }) => {
  const button = $hasButton ? ' button' : '';
  return {
    display: 'grid',
    gap: '10px',
    gridTemplateAreas: `"time mainContent${button}" "alert mainContent${button}"`,
    // Wide enough for "12:30 pm".
    gridTemplateColumns: `4.5rem 1fr${$hasButton ? ' 2.5rem' : ''}`,
    gridTemplateRows: 'auto 1fr',
    padding: '0.5rem 0.7rem',
    width: '100%',
  };
});

const Time = styled('div')({ gridArea: 'time' });

/**
 * A grid item is by default at least as wide as its longest word. The zero minimum lets the column
 * shrink, so that long content does not push the button out of the row.
 */
const Main = styled('div')({ gridArea: 'mainContent', minWidth: 0 });

const Tags = styled('div')({ display: 'flex', flexWrap: 'wrap', gap: '0.25rem', marginBottom: '0.25rem' });

/** A custom tag background is pale, while the default one is dark. */
const Tag = styled('span')<{ $background?: string }>(({ $background }) => ({
  background: $background ?? tileBadge.background,
  borderRadius: '4px',
  color: $background ? tileBadge.secondaryText : tileBadge.text,
  display: 'flex',
  padding: '3px 4px',
}));

const IconButton = styled(CircleButton)({
  ...touchTarget,
  // A link in the name may cover the whole row.
  zIndex: 1,
  background: 'none',
  padding: 0,
  '& .icon-wrapper': { display: 'block' },
});

/**
 * Sits at the bottom of the second grid row, which takes up the height that the time leaves over.
 */
const AlertButton = styled(IconButton)({
  gridArea: 'alert',
  alignSelf: 'end',
  color: theme.primary,
  width: '22px',
  height: '22px',
});

/**
 * The doubled && makes the disabled rule more specific than a single-class one, so the background
 * of the look stays and the button only fades.
 */
const EventButton = styled(IconButton)<{ $background: string }>(({ $background }) => ({
  gridArea: 'button',
  alignSelf: 'center',
  background: $background,
  width: '2.5rem',
  height: '2.5rem',
  '&&:disabled': { background: $background, opacity: 0.5 },
}));

interface EventRowProps {
  time: ReactNode;
  name: ReactNode;
  content?: ReactNode;
  /**
   * The content also serves as the React key, so it must be unique within a row.
   */
  tags?: readonly { content: string; backgroundColor?: string }[];
  /** What is wrong with the event, such as a clash with another one. */
  alertMsg?: string;
  /**
   * Runs when the alert button is pressed, which is rendered only for a non-empty alertMsg.
   */
  alertHandler?(): void;
  eventButton?: {
    type: keyof typeof EVENT_BUTTON_TYPES;
    /**
     * The button shows just an icon, so this is its name for screen readers.
     */
    label: string;
    disabled?: boolean;
    onClick?(): void;
  };
  /**
   * Wins over eventButton: the button is not rendered even if one is passed, and its column goes
   * too.
   */
  hideEventButton?: boolean;
}

/** One line of the ship's programme or of the guest's own plan. */
export const EventRow = (props: EventRowProps) => {
  const { alertMsg, tags = [] } = props;
  const button = props.hideEventButton ? undefined : props.eventButton;
  const look = button && buttonLooks[button.type];
  return (
    <Row ref={keepFocusNearby} $hasButton={button !== undefined}>
      <Time>
        <Body2 color="graphite" margin="0" data-cy="time">
          {props.time}
        </Body2>
      </Time>
      {alertMsg && (
        <AlertButton
          borderless
          type="button"
          data-cy="event-alert-button"
          aria-label={alertMsg}
          onClick={props.alertHandler}
        >
          <Icon IconComponent={<Icons.Warning />} width={22} height={22} square />
        </AlertButton>
      )}
      <Main>
        {tags.length > 0 && (
          <Tags>
            {tags.map(({ content, backgroundColor }) => (
              <Tag key={content} $background={backgroundColor}>
                <Label component="span" color="inherit" margin="0" textTransform="capitalize">
                  {content}
                </Label>
              </Tag>
            ))}
          </Tags>
        )}
        <H5 margin="0 0 0.2rem" data-cy="title">
          {props.name}
        </H5>
        {props.content}
      </Main>
      {button && look && (
        <EventButton
          borderless
          type="button"
          $background={look.background}
          aria-label={button.label}
          disabled={button.disabled}
          onClick={button.onClick}
        >
          <Icon IconComponent={look.icon} color={look.color} width={18} height={18} square />
        </EventButton>
      )}
    </Row>
  );
};
