/*
 * Renders a toast's wording in the inherited text colour, which a class from the caller can
 * replace.
 */
import type { ToastMessage } from '~/core/actions/toasts';
import { Body2 } from '../typography/Typography';
import { Wording } from '../Wording';

export const ToastText = ({ message, className }: { message: ToastMessage; className?: string }) => (
  <Body2 component="div" color="inherit" margin="0" className={className}>
    <Wording text={message} />
  </Body2>
);
