/*
 * Draws a pill in two forms, a toggle button and a document link, which share their holder, shape
 * and default colours. The button takes its border style and width from `BaseButton`, while the
 * anchor has to set its own. The caller owns the selected state: a press calls `customClickEvent`
 * and changes nothing here.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';
import { documentLink } from '../links/documentLink';
import { NavLabel } from '../typography/Typography';
import { BaseButton } from './BaseButton';

const { appointmentSelectButton, selectedCheck } = theme.spa;

/**
 * The relative position anchors the check mark, which hangs 8px outside the bottom right corner.
 */
const Holder = styled('div')({ position: 'relative', marginRight: '1rem' });

/**
 * Sets the border's colour only, so the element needs a border style and width from elsewhere to
 * show one.
 */
const colors = ({ background, borderColor, textColorTime }: typeof appointmentSelectButton.default) => ({
  background,
  borderColor,
  color: textColorTime,
});

interface PillLook {
  $active: boolean;
  $keepsColors: boolean;
}

/**
 * In `Pill` these values replace the 60px height and the fleet's corner radius from `BaseButton`.
 */
const pillShape = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: '5px',
  boxShadow: '0 3px 15px rgba(0, 0, 0, 0.2)',
  fontSize: theme.typography.mobile.body2.size,
  height: '44px',
  padding: '4px 1rem',
};

/**
 * An active pill wears the hovered colours all the time, so hovering visibly changes only an
 * inactive one. The media query stops a tapped pill from keeping its hover colours on a touch
 * screen, where it would look selected.
 */
const Pill = styled(BaseButton)<PillLook>(({ $active, $keepsColors }) => ({
  ...colors($active ? appointmentSelectButton.hovered : appointmentSelectButton.default),
  ...pillShape,
  ...(!$keepsColors && {
    '@media (hover: hover)': { '&:hover': colors(appointmentSelectButton.hovered) },
  }),
}));

const PillAnchor = styled('a')({
  ...colors(appointmentSelectButton.default),
  ...pillShape,
  borderStyle: 'solid',
  borderWidth: '1px',
  textDecoration: 'none',
});

/**
 * The mark overlaps the pill, so it ignores the pointer to let a press there reach the button.
 */
const Check = styled('span')({
  position: 'absolute',
  right: '-8px',
  bottom: '-8px',
  display: 'flex',
  padding: '3px',
  background: selectedCheck.background,
  borderRadius: '50%',
  color: selectedCheck.checkMark,
  pointerEvents: 'none',
});

interface PillSelectButtonProps {
  name: ReactNode;
  title?: string;
  /** Shows a check mark when true. Leave it out for a button that is not a toggle. */
  active?: boolean;
  customClickEvent?(): void;
  /**
   * Drops the hover rule only; `active` still changes the colours.
   */
  disableHoverColor?: boolean;
}

/** A pill-shaped toggle button, for a row of choices. */
export const PillSelectButton = ({
  name,
  title,
  active,
  customClickEvent,
  disableHoverColor = false,
}: PillSelectButtonProps) => (
  <Holder>
    <Pill
      type="button"
      title={title}
      aria-pressed={active}
      $active={Boolean(active)}
      $keepsColors={disableHoverColor}
      onClick={customClickEvent}
    >
      <NavLabel component="span" textTransform="capitalize">
        {name}
      </NavLabel>
    </Pill>
    {active && (
      <Check>
        <Icons.Checkmark width={14} height={14} />
      </Check>
    )}
  </Holder>
);

interface PillLinkProps {
  /** The document's address. */
  href: string;
  title?: string;
  children: ReactNode;
}

/** A link to a document that looks like a `PillSelectButton`. */
export const PillLink = ({ href, title, children }: PillLinkProps) => (
  <Holder>
    <PillAnchor {...documentLink(href)} title={title}>
      <NavLabel component="span" textTransform="capitalize">
        {children}
      </NavLabel>
    </PillAnchor>
  </Holder>
);
