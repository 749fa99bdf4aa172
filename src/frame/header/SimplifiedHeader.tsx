import { useRoute } from 'wouter';
import { messages } from '~/messages/messages';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useHeaderArrow } from '~/widgets/hooks/useBackButton';
import { useLowerCasePath } from '../routes/useLowerCasePath';
import { BackBar } from './BackBar';

/** The footer's pages, and those with nothing to go back to. */
const PATHS_WITHOUT_BACK = [
  '/',
  '/itinerary',
  '/events',
  '/inbox',
  '/chat',
  '/chat/contacts',
  '/logout',
  '/landing',
];

/** Keeps the phone's status bar readable. */
const Background = styled('div')({
  background: theme.headerBackground,
  padding: `${SAFE_AREA.top} ${SAFE_AREA.right} 0 ${SAFE_AREA.left}`,
});

/** A minimal header that shows only the back button. */
export const SimplifiedHeader = () => {
  const goBack = useHeaderArrow();
  const path = useLowerCasePath();
  const [isConversation] = useRoute('/chat/conversation/:conversationId/*?');
  const hasBack = !isConversation && !PATHS_WITHOUT_BACK.includes(path);
  return <Background>{hasBack && <BackBar label={messages.goBack} onPress={goBack} />}</Background>;
};
