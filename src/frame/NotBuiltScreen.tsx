/*
 * Renders a centred heading with a line of text below it, both fixed messages, and hands the
 * heading's message to the page title hook too, so that title and heading agree.
 */
import { messages } from '~/messages/messages';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1, H1 } from '~/widgets/typography/Typography';

/** Where a route leads whose feature is still to come. */
export const NotBuiltScreen = () => {
  usePageTitle(messages.comingSoon);
  return (
    <PageBody>
      <PagePadding>
        <H1 align="center">
          <Text message={messages.comingSoon} />
        </H1>
        <Body1 align="center">
          <Text message={messages.notImplemented} />
        </Body1>
      </PagePadding>
    </PageBody>
  );
};
