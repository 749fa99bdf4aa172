import type { ToastMessage } from '~/core/actions/toasts';
import type { Message } from '~/messages/types';
import { Text } from '../Text';
import { Body2 } from '../typography/Typography';

const isMessage = (message: ToastMessage): message is Message =>
  typeof message === 'object' && message !== null && 'defaultMessage' in message;

export const ToastText = ({ message, className }: { message: ToastMessage; className?: string }) => (
  <Body2 component="div" color="inherit" margin="0" className={className}>
    {isMessage(message) ? <Text message={message} /> : message}
  </Body2>
);
