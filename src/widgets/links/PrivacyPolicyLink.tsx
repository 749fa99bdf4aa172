/*
 * Reads the address from the messages and renders nothing when it comes out empty. The anchor
 * carries the address as its href, but a press goes to the callback, because AccessibleLink
 * prevents the default navigation before it runs it.
 */
import { openExternalUrl } from '~/core/phone/browser';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { unlessPlaceholder } from '~/messages/unlessPlaceholder';
import { Text } from '../Text';
import { AccessibleLink } from './AccessibleLink';

/** Opens the fleet's privacy policy outside the app. */
export const PrivacyPolicyLink = () => {
  const address = formatMessage(unlessPlaceholder(messages.privacyPolicyURL));
  if (!address) return null;
  return (
    <AccessibleLink href={address} callback={() => openExternalUrl(address)}>
      <Text message={messages.privacyPolicy} values={{ brand: formatMessage(messages.brand) }} />
    </AccessibleLink>
  );
};
