/*
 * Shows the push token and the subscribed topics, and lets a tester change the topics. The token
 * comes from the push plugin and lives in this component; the topics come from the store, so the
 * list changes only when the store does. New topics are put into upper case before subscribing,
 * 'news' as 'NEWS', while unsubscribing sends a topic just as it is listed.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fcmTopicSubscribe, fcmTopicUnsubscribe } from '~/core/actions/notifications';
import { logFcm } from '~/core/log';
import { plugin } from '~/core/phone/device';
import { appFcmTopics } from '~/state/app';
import { Body3 } from '~/widgets/typography/Typography';
import { CopyToClipboardButton } from '../CopyToClipboardButton';
import { ToolButton } from '../ToolButton';
import { Heading, SubHeading, WrappingRow } from './layout';
import { TextEntryForm } from './TextEntryForm';

const KNOWN_ISSUES = [
  'Push notifications do not consistently work on simulated devices.',
  'On iOS, messages may not arrive the first time the token is registered. You may have to run the app, kill it and run it again.',
];

/**
 * Asks for the token once, when the panel opens. It stays null without the push plugin, or if the
 * request fails, and the panel then shows 'unavailable' and no copy button.
 */
const usePushToken = () => {
  const [token, setToken] = useState<string | null>(null);
  useEffect(() => {
    // The plugin answers through callbacks, the first for the token and the second for an error.
    plugin('push')?.getToken(setToken, error => logFcm('Failed to read the FCM token', error));
  }, []);
  // The log masks a field named `token`; it would print a bare string.
  useEffect(() => logFcm('fcmToken', { token }), [token]);
  return token;
};

export const FcmTestHooks = () => {
  const dispatch = useDispatch();
  const topics = useSelector(appFcmTopics);
  const token = usePushToken();

  const unsubscribe = (topic: string) => {
    // Asks first, because a tap on the topic itself is what unsubscribes.
    if (window.confirm(`Unsubscribe Topic: ${topic}`)) dispatch(fcmTopicUnsubscribe(topic));
  };

  return (
    <>
      <SubHeading>NOTE: Known Issues</SubHeading>
      <ul style={{ margin: 0, paddingLeft: '1.25rem' }}>
        {KNOWN_ISSUES.map(issue => (
          <Body3 key={issue} component="li" italic>
            {issue}
          </Body3>
        ))}
      </ul>
      <Heading>Registration Token</Heading>
      <Body3>{token || 'unavailable'}</Body3>
      {token && <CopyToClipboardButton text={token} />}
      <Heading>Subscribed Topics (click/tap to unscubscribe)</Heading>
      <WrappingRow>
        {topics.map(topic => (
          <ToolButton key={topic} onClick={() => unsubscribe(topic)}>
            {topic}
          </ToolButton>
        ))}
      </WrappingRow>
      <TextEntryForm
        id="fcmTopicsForm"
        name="newTopic"
        placeholder="New topic"
        submitLabel="Add Topic"
        resetLabel="Reset"
        onAdd={topic => dispatch(fcmTopicSubscribe(topic.toUpperCase()))}
      />
    </>
  );
};
