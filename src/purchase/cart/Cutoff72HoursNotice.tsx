/*
 * Renders a warning that the last 72 hours have begun, for the drawer and for the dialog after an
 * addition. Both place it unconditionally, because it decides by itself whether to render.
 */
import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shorex72HoursWindow } from '~/state/purchase/purchaseWindows';
import { Icon } from '~/widgets/icons/Icon';
import { Icons } from '~/widgets/icons/Icons';
import { TitledAlert } from '~/widgets/info/TitledAlert';
import { Text } from '~/widgets/Text';

/** Shows in the last 72 hours before sailing, in the fleets that have a text for them. */
export function Cutoff72HoursNotice() {
  // The hook has to stay the first operand: behind the other test it could be skipped, and hooks
  // must run on every render.
  if (!useSelector(shorex72HoursWindow) || !messages.cutoff72HoursInformation) return null;
  const label = formatMessage(messages.information);
  return (
    <TitledAlert
      severity="warning"
      role="note"
      icon={<Icon IconComponent={<Icons.About />} width={24} height={24} label={label} srOnly />}
    >
      <Text
        message={messages.cutoff72HoursInformation}
        values={{ onboardAccount: <b>{formatMessage(messages.onboardAccount)}</b> }}
      />
    </TitledAlert>
  );
}
