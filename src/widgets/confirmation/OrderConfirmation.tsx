/*
 * Builds a full page in the primary colour of the theme, with a title, a message, a check mark and
 * buttons. That colour can make one kind of button invisible, and which kind depends on the fleet.
 * A hook therefore reads the theme mode and returns a function that swaps this kind while the
 * buttons are drawn.
 */
import type { ComponentProps, ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { useThemeMode } from '~/theme/ThemeRoot';
import { theme } from '~/theme/theme';
import { Button } from '../button/Button';
import { ButtonGrid } from '../button/ButtonGrid';
import { BUTTON_KINDS, type ButtonKind } from '../button/kinds';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { PageBody } from '../page/PageBody';
import { Body2, H1 } from '../typography/Typography';

const Background = styled(PageBody)({ background: theme.primary });

const Column = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  flexGrow: 1,
  padding: '10vh 1.5rem 30px',
  textAlign: 'center',
  '& > p': { maxWidth: '32rem' },
  // On a small phone both buttons must show without scrolling.
  '@media (max-height: 700px)': { paddingTop: '1rem' },
});

/**
 * The automatic top margin takes up the free height of the column and so pushes the buttons to its
 * lower end.
 */
const Buttons = styled(ButtonGrid)({ marginTop: 'auto', maxWidth: '350px', width: '100%' });

const { PRIMARY_CTA, SECONDARY_CTA, TERTIARY_CTA } = BUTTON_KINDS;

/** In each fleet one kind of button has the colour of the page, so another kind takes its place. */
const REPLACED_KINDS = {
  QEL: { hidden: PRIMARY_CTA, replacement: SECONDARY_CTA },
  VOQ: { hidden: SECONDARY_CTA, replacement: PRIMARY_CTA },
  JEX: { hidden: TERTIARY_CTA, replacement: PRIMARY_CTA },
};

/**
 * Returns a function because a hook must not be called inside the loop over the buttons. In QEL
 * `PRIMARY_CTA` becomes `SECONDARY_CTA`, so a screen with both shows two buttons alike; other
 * kinds and undefined pass through.
 */
const useKindsInSight = () => {
  const { hidden, replacement } = REPLACED_KINDS[useThemeMode()];
  return (kind?: ButtonKind) => (kind === hidden ? replacement : kind);
};

interface OrderConfirmationProps {
  title: ReactNode;
  secondaryMessage?: ReactNode;
  /**
   * `text` is the caption and also the React key, so it must be unique among the buttons. The
   * remaining props are spread last and may override `type`, but not the swapped `kind`.
   */
  buttonProps?: readonly (ComponentProps<typeof Button> & { text: string })[];
}

/** Fills the screen after an order or a booking and says what the guest can do next. */
export const OrderConfirmation = ({ title, secondaryMessage, buttonProps = [] }: OrderConfirmationProps) => {
  const kindInSight = useKindsInSight();
  return (
    <Background>
      <Column>
        <H1 color="white">{title}</H1>
        <Body2 color="white">{secondaryMessage}</Body2>
        <Icon
          IconComponent={<Icons.Checkmark />}
          color={theme.shorex.bookingConfirmation.icon}
          width="8rem"
          height="8rem"
          margin="1.5rem auto"
        />
        <Buttons mediaQuery={false} gridGap="20px">
          {buttonProps.map(({ text, kind, ...props }) => (
            <Button key={text} type="button" kind={kindInSight(kind)} {...props}>
              {text}
            </Button>
          ))}
        </Buttons>
      </Column>
    </Background>
  );
};
