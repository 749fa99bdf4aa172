import type { ToastOptions as ToastSettings } from 'react-toastify';
import type { ToastColor, ToastMessage } from '~/core/actions/toasts';
import { CloseButton } from '../button/CloseButton';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Flex } from '../layout/Flex';
import { popUp } from './popUp';
import { ToastText } from './ToastText';

const icons: Record<
  ToastColor,
  Pick<Parameters<typeof Icon>[0], 'IconComponent' | 'background' | 'color'>
> = {
  success: { IconComponent: <Icons.Checkmark />, background: 'secondary', color: 'toast' },
  error: { IconComponent: <Icons.Times />, background: 'error', color: 'white' },
  info: { IconComponent: <Icons.ShipInfo />, background: 'gray', color: 'primary' },
  warning: { IconComponent: <Icons.ShipInfo />, color: 'primary' },
};

/** The guest closes such a toast with its button or by a tap anywhere on it. */
export const CLOSED_BY_GUEST: ToastSettings = {
  closeButton: ({ closeToast }) => <CloseButton onClick={closeToast} />,
  closeOnClick: true,
};

/** Shows a toast with an icon at the upper edge of the screen. */
export const showTopToast = (color: ToastColor, message: ToastMessage) =>
  popUp(
    <Flex alignItems="center" flexGrow={1} gap="1rem" pr="1.5rem">
      <Icon {...icons[color]} />
      <ToastText message={message} />
    </Flex>,
    color,
    {
      autoClose: 2000,
      className: 'toast_common',
      ...CLOSED_BY_GUEST,
      position: 'top-center',
    },
  );
