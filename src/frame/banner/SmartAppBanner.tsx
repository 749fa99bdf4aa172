/*
 * Shows a bar with a link to the native app, and remembers for a day that the guest has dismissed
 * it. The storage holds the time until which the bar stays hidden, and is read once when the
 * component mounts. Within the mounted component, React state does the hiding, so closing works
 * even if the storage fails.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { isPhoneOrTablet } from '~/core/helpers/page';
import { logApp } from '~/core/log';
import { JsonStorage } from '~/core/storage';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { FLEET_CODE, settings } from '~/settings';
import { smartbannerEnabled } from '~/state/app';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CloseButton } from '~/widgets/button/CloseButton';
import { Text } from '~/widgets/Text';
import { Body2, Body3 } from '~/widgets/typography/Typography';

const Bar = styled('aside')({
  alignItems: 'center',
  background: theme.white,
  borderBottom: `1px solid ${theme.borderColor}`,
  display: 'flex',
  flexShrink: 0,
  gap: '0.75rem',
  padding: '0.5rem 1rem',
});

const AppIcon = styled('img')({ borderRadius: '10px', height: '48px', width: '48px' });

const Texts = styled('div')({ flex: 1, minWidth: 0 });

/**
 * The entry holds a time in milliseconds, comparable with `Date.now()`.
 */
const ENTRY = 'smartBannerHiddenUntil';

/**
 * An entry that is not a number becomes `NaN`, and the comparison is then false, so the bar shows.
 * A failing read has the same result.
 */
const isHidden = () => {
  try {
    return Number(JsonStorage.read(ENTRY)) > Date.now();
  } catch {
    return false;
  }
};

/**
 * A failed write is only logged, so `close` goes on to hide the bar. It will then be back at the
 * next mount.
 */
const hideForADay = () => {
  try {
    JsonStorage.write(ENTRY, Date.now() + 24 * TIME_CONSTANTS.ONE_HOUR_MS);
  } catch (error) {
    logApp('The closing of the banner could not be stored', error);
  }
};

/** Offers the native app to a guest who opens the web version on a phone. */
export const SmartAppBanner = () => {
  const isEnabled = useSelector(smartbannerEnabled);
  // The function itself is passed, not its result, so React calls it for the first render only. A
  // bar that mounts hidden therefore stays hidden until it mounts again, even if the day ends
  // meanwhile.
  const [isClosed, setIsClosed] = useState(isHidden);
  if (!isEnabled || isClosed || !settings.SMART_BANNER_APP_URL || !isPhoneOrTablet()) return null;

  // The link calls this as well, so following the offer also hides the bar for a day.
  const close = () => {
    hideForADay();
    setIsClosed(true);
  };
  return (
    <Bar aria-label={formatMessage(messages.smartBannerTitle)}>
      <CloseButton size="14px" onClick={close} />
      <AppIcon src={`./manifests/${FLEET_CODE}/icon-192.png`} alt="" />
      <Texts>
        <Body2 margin="0">
          <Text message={messages.smartBannerTitle} />
        </Body2>
        <Body3 margin="0">
          <Text message={messages.smartBannerAuthor} />
        </Body3>
        <Body3 margin="0">
          <Text message={messages.smartBannerStorePrice} /> – <Text message={messages.smartBannerStoreText} />
        </Body3>
      </Texts>
      <Body2
        component="a"
        color="link"
        href={settings.SMART_BANNER_APP_URL}
        target="_blank"
        rel="noopener noreferrer"
        onClick={close}
      >
        <Text message={messages.smartBannerButtonText} />
      </Body2>
    </Bar>
  );
};
