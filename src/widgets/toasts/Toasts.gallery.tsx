/*
 * Offers one button per toast colour for each way a toast can look: at the top, at the bottom, and
 * filled. `openers` builds the row of buttons, and each story passes it the function that shows a
 * toast.
 */
import type { ToastColor } from '~/core/actions/toasts';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { Flex } from '../layout/Flex';
import { ToastContainerMount } from './AppToastContainer';
import { showToast } from './showToast';
import { showTopToast } from './showTopToast';

const texts: Record<ToastColor, string> = {
  success: 'Lantern Room is booked for Tuesday.',
  error: 'Your message could not be sent. Please try again when you are connected to the ship.',
  info: 'Ines would like to chat with you.',
  warning: 'The fjord cruise overlaps with your dinner.',
};

/**
 * `Object.keys` is typed as plain strings, so the cast restores the colour names.
 */
const colors = Object.keys(texts) as ToastColor[];

const openers = (show: (color: ToastColor) => void) => (
  <Flex flexWrap="wrap" gap="0.5rem">
    {colors.map(color => (
      <Button key={color} kind={BUTTON_KINDS.SELECTABLE} buttonWidth="auto" onClick={() => show(color)}>
        {color}
      </Button>
    ))}
  </Flex>
);

export const Top = () => (
  <>
    {openers(color => showTopToast(color, texts[color]))}
    <ToastContainerMount />
  </>
);

/**
 * Neither this nor `Filled` mounts a container, so one such as that in `Top` has to be on the
 * page.
 */
export const Bottom = () =>
  openers(color => showToast(texts[color], { color, autoClose: 5000, showUndo: color === 'warning' }));

/**
 * There is no `onUndo` here, so pressing the undo button just closes the toasts.
 */
export const Filled = () =>
  openers(color => showToast(texts[color], { color, variant: 'filled', autoClose: 5000, showUndo: true }));
