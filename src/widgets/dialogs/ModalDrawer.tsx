/*
 * Builds a drawer with a title, an optional message, children, numbered buttons and an optional
 * sticky button. Presses of the numbered buttons and dismissals meet in `onButtonPress`: buttons
 * count from 1, and leaving by the drawer or by the corner button reports
 * `DIALOG_ANSWERS.DISMISSED`. The sticky button stays outside this numbering and either submits a
 * form or calls its own handler. Nothing here changes `open`; that is left to the caller.
 */
import { type ComponentProps, type ReactNode, useId } from 'react';
import { DIALOG_ANSWERS } from '~/core/constants/dialogs';
import type { FormName } from '~/core/constants/forms';
import { labels } from '~/messages/labels';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '../button/Button';
import { CloseButton } from '../button/CloseButton';
import { BUTTON_KINDS } from '../button/kinds';
import { ShowAtBreakpoint } from '../layout/ShowAtBreakpoint';
import { Body1, H3 } from '../typography/Typography';
import { Drawer } from './Drawer';
import { type DialogButton, DrawerButtons } from './DrawerButtons';
import { DRAWER_POSITIONS, type DrawerPosition } from './drawerPositions';

const { LEFT, RIGHT } = DRAWER_POSITIONS;

/**
 * Drawers from the left or right get a fixed width of 250px, including the padding because of
 * `border-box`. Those from the top or bottom keep the width they have.
 */
const Sheet = styled(Drawer)(({ anchor }) => ({
  '& .MuiDrawer-paper': {
    boxSizing: 'border-box',
    padding: `${SAFE_AREA.top} ${SAFE_AREA.right} ${SAFE_AREA.bottom} ${SAFE_AREA.left}`,
    width: anchor === LEFT || anchor === RIGHT ? '250px' : undefined,
  },
}));

/**
 * Only this part scrolls, so the sticky button after it stays in view.
 */
const Body = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  flex: '1 1 auto',
  gap: '1rem',
  overflowY: 'auto',
  padding: '2rem',
});

const CenteredButton = styled(Button)({ display: 'block', margin: '0 auto' });

const { height, paddingRight, width } = theme.modal.closeButton;

/**
 * Counts the safe areas in, because an absolutely positioned element ignores the padding of the
 * sheet.
 */
const CornerButton = styled(CloseButton)({
  position: 'absolute',
  top: `calc(2rem - ${height} + ${SAFE_AREA.top})`,
  right: `calc(${paddingRight} - ${width} + ${SAFE_AREA.right})`,
});

interface ModalDrawerProps extends Omit<ComponentProps<typeof Sheet>, 'anchor' | 'onClose' | 'title'> {
  position?: DrawerPosition;
  title?: ReactNode;
  message?: ReactNode;
  buttons?: readonly DialogButton[];
  /** Submits the named form of the drawer, or calls `onClick`. On phones it stays visible below the scrolling content. */
  stickyButton?: DialogButton & { disabled?: boolean } & ({ form: FormName } | { onClick(): void });
  /** Without it the close button is only for screen readers and keyboards. */
  displayCloseButton?: boolean;
  /** Called with one of `DIALOG_ANSWERS`. The caller closes the drawer. */
  onButtonPress?(button: number): void;
  /**
   * Replaces `leave` for the drawer itself, because the remaining props are spread last. The
   * corner button still calls `leave`.
   */
  onClose?: ComponentProps<typeof Sheet>['onClose'];
}

/** A dialog in a drawer. */
export const ModalDrawer = ({
  position,
  title,
  message,
  children,
  buttons,
  stickyButton,
  displayCloseButton = true,
  onButtonPress,
  ...drawerProps
}: ModalDrawerProps) => {
  // Ties the heading to the drawer's paper, which takes its accessible name from the title. A
  // caller that passes `slotProps` replaces this link.
  const titleId = useId();
  const leave = () => onButtonPress?.(DIALOG_ANSWERS.DISMISSED);
  // Both places that show the sticky button spread these same props, so they can't drift apart.
  // The `form` attribute lets a button submit a form that it isn't inside, which the copy outside
  // `Body` depends on. Without a form the type is 'button', so that a press doesn't submit a form
  // around it.
  const sticky = stickyButton && {
    'aria-label': stickyButton.ariaLabel,
    children: stickyButton.label,
    kind: stickyButton.kind ?? BUTTON_KINDS.PRIMARY_CTA,
    disabled: stickyButton.disabled,
    ...('form' in stickyButton
      ? { form: stickyButton.form, type: 'submit' as const }
      : { onClick: stickyButton.onClick, type: 'button' as const }),
  };
  return (
    <Sheet
      anchor={position}
      onClose={leave}
      slotProps={{ paper: { 'aria-labelledby': titleId } }}
      {...drawerProps}
    >
      <Body>
        <H3 id={titleId} component="h1" align="center" margin="0">
          {title}
        </H3>
        {message && (
          <Body1 component="div" align="center" margin="0">
            {message}
          </Body1>
        )}
        {children}
        {buttons && <DrawerButtons buttons={buttons} onClick={onButtonPress} />}
        {sticky && (
          <ShowAtBreakpoint breakpoint="TABLET">
            <CenteredButton {...sticky} />
          </ShowAtBreakpoint>
        )}
      </Body>
      {sticky && (
        <ShowAtBreakpoint breakpoint="TABLET" invert>
          <Button noMobileBorderRadius buttonWidth="100%" {...sticky} />
        </ShowAtBreakpoint>
      )}
      <CornerButton isHidden={!displayCloseButton} label={labels.closeDrawer} onClick={leave} />
    </Sheet>
  );
};
