/*
 * Renders one store badge as an image button and opens the configured store address on click. The
 * user agent picks the badge unless the caller does; both badges lead to the same address.
 */
import { openExternalUrl } from '~/core/phone/browser';
import { STORE_BADGES } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { settings } from '~/settings';
import { styled } from '~/theme/styled';

const Badge = styled('input')({ cursor: 'pointer', display: 'block', width: '120px' });

const BADGES = {
  google: { picture: STORE_BADGES['google-play'], label: messages.downloadAppGoogle },
  apple: { picture: STORE_BADGES['app-store'], label: messages.downloadAppApple },
};

interface AppStoreBadgeProps {
  /**
   * When left out, it is true if the user agent contains "Android", and any other device gets the
   * Apple badge.
   */
  isGoogle?: boolean;
}

/** A link from a phone's browser to the app store. */
export const AppStoreBadge = ({ isGoogle = /Android/.test(navigator.userAgent) }: AppStoreBadgeProps) => {
  const { picture, label } = BADGES[isGoogle ? 'google' : 'apple'];
  // The label has a placeholder for the app name, so the name is formatted first.
  const text = formatMessage(label, { appName: formatMessage(messages.appName) });
  return (
    <Badge
      type="image"
      src={picture}
      alt={text}
      title={text}
      onClick={() => openExternalUrl(settings.SMART_BANNER_APP_URL)}
    />
  );
};
