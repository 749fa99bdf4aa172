/*
 * Shows the chat's information page: a heading and a help text in one column. Both take their
 * values from `BRAND_NAMES`, the heading directly and the body through `ChatHelpText`, so the
 * names agree.
 */
import { messages } from '~/messages/messages';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { H2 } from '~/widgets/typography/Typography';
import { BRAND_NAMES, ChatHelpText } from './ChatHelpText';

/**
 * Takes no props and reads no chat state itself.
 */
export const ChatInfoScreen = () => {
  usePageTitle(messages.information, messages.chat);
  return (
    <PageBody>
      <PagePadding>
        <ContentColumn>
          <H2 component="h1" margin="0 0 1.5rem">
            <Text message={messages.learnAboutChat} values={BRAND_NAMES} />
          </H2>
          <ChatHelpText message={messages.infoBody} />
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
