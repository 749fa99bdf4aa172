import { useState } from 'react';
import { useSelector } from 'react-redux';
import { WifiInstructions } from '~/frame/wifi/WifiInstructions';
import { messages } from '~/messages/messages';
import { isOnShipNetwork, pageTitle } from '~/state/app';
import { chatFailures } from '~/state/messaging/chat';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { InlineSpinner } from '~/widgets/overlays/Spinner';
import { Text } from '~/widgets/Text';
import { Body2, ScreenReaderOnly } from '~/widgets/typography/Typography';

export const ChatLoading = () => (
  <>
    <ScreenReaderOnly role="status">
      <Text message={messages.loading} />
    </ScreenReaderOnly>
    <InlineSpinner />
  </>
);

/** Keeps the chat screen's page title. `WifiInstructions` sets its own, which would remain once the chat has loaded. */
const ChatWifiInstructions = () => {
  const [title] = useState(useSelector(pageTitle));
  usePageTitle(title);
  return <WifiInstructions />;
};

/** The chat loads only on the ship's network, so elsewhere nothing has failed, and a retry would send nothing. */
export const ChatLoadFailed = ({ onRetry }: { onRetry(): void }) =>
  useSelector(isOnShipNetwork) ? (
    <LoadFailedNotice message={messages.defaultChatError} onRetry={onRetry} />
  ) : (
    <ChatWifiInstructions />
  );

/** Says that a conversation could not be deleted. The guest retries with the Delete button. */
export const LeaveFailed = () =>
  useSelector(chatFailures).leave && (
    <Body2 role="alert" align="center" color="error" margin="1rem">
      <Text message={messages.defaultChatError} />
    </Body2>
  );
