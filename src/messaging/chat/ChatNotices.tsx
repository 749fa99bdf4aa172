import { useSelector } from 'react-redux';
import { messages } from '~/messages/messages';
import { chatFailures } from '~/state/messaging/chat';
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

export const ChatLoadFailed = ({ onRetry }: { onRetry(): void }) => (
  <LoadFailedNotice message={messages.defaultChatError} onRetry={onRetry} />
);

/** Says that a conversation could not be deleted. The guest retries with the Delete button. */
export const LeaveFailed = () =>
  useSelector(chatFailures).leave && (
    <Body2 role="alert" align="center" color="error" margin="1rem">
      <Text message={messages.defaultChatError} />
    </Body2>
  );
