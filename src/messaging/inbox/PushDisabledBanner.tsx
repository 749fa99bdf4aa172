/*
 * Tells the guest that push notifications are off and offers a way to the phone's settings. The
 * permission is asked of the phone, while the time of the last closing is kept in the inbox state.
 * The banner shows only if the permission is missing and the last closing is more than 48 hours
 * ago.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { notificationActions } from '~/core/actions/inbox';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { openNativeSettings } from '~/core/phone/nativeSettings';
import { arePushNotificationsEnabled } from '~/core/phone/pushPermission';
import { messages } from '~/messages/messages';
import { appInbox } from '~/state/messaging/inbox';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { CloseButton } from '~/widgets/button/CloseButton';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';
import { Body2Bold, Body3 } from '~/widgets/typography/Typography';

const CLOSED_FOR_MS = 48 * TIME_CONSTANTS.ONE_HOUR_MS;

const Box = styled('section')({
  width: 'calc(100% - 2rem)',
  maxWidth: '400px',
  margin: '1rem auto',
  padding: '1rem',
  border: `1px solid ${theme.dividerColor}`,
  borderRadius: '8px',
  background: theme.sectionBackground,
});

const Heading = styled('div')({
  display: 'flex',
  alignItems: 'start',
  justifyContent: 'space-between',
  gap: '1rem',
});

/** Asks again when the app resumes, because the guest changes the setting outside the app. */
const usePushEnabled = () => {
  // Starting with true keeps the banner hidden until the phone has answered, so guests with
  // notifications on do not see it flash.
  const [isEnabled, setIsEnabled] = useState(true);
  useEffect(() => {
    // The same function must be passed to add and remove the listener, or the removal would have
    // no effect.
    const ask = () => void arePushNotificationsEnabled().then(setIsEnabled);
    ask();
    document.addEventListener('resume', ask);
    return () => document.removeEventListener('resume', ask);
  }, []);
  return isEnabled;
};

export const PushDisabledBanner = () => {
  const dispatch = useDispatch();
  // A banner that was never closed counts as closed at time 0, which is long past the limit.
  const closedAt = useSelector(appInbox).notificationsDisableTime ?? 0;
  // The hook stands first so that it runs on each render; behind the time check it would be
  // skipped whenever that check was true. Closed on Monday at 10:00, the banner stays away through
  // Wednesday 10:00. No timer runs, so it returns with the next render after that.
  if (usePushEnabled() || Date.now() - closedAt <= CLOSED_FOR_MS) return null;
  return (
    <Box>
      <Heading>
        <Body2Bold component="h2" color="secondary">
          <Text message={messages.pushNotificationsDisabled} />
        </Body2Bold>
        <CloseButton onClick={() => dispatch(notificationActions.bannerClosedTime(Date.now()))} />
      </Heading>
      <Body3 margin="0.5rem 0 1rem">
        <Text message={messages.enableNotifications} />
      </Body3>
      <Button
        type="button"
        kind={BUTTON_KINDS.PRIMARY_CTA}
        buttonWidth="100%"
        onClick={() => openNativeSettings('SETTINGS')}
      >
        <Text message={messages.goToSettings} />
      </Button>
    </Box>
  );
};
