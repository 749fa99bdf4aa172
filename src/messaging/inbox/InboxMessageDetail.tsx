/*
 * Shows a single inbox message that the route state carries, so the page makes no request for it.
 * A readable attachment supplies the subhead, body and button link, and its HTML is rendered
 * through SanitizedHtml. Without one, the message's own title, body and link are used.
 */
import { Redirect } from '~/frame/routes/Redirect';
import { useRouteState } from '~/frame/routes/useRouteState';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PaddingBox } from '~/widgets/page/PaddingBox';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body1, Body2, H2 } from '~/widgets/typography/Typography';
import { readAttachment, readButtonLink } from './attachment';

export const InboxMessageDetail = () => {
  usePageTitle(messages.inboxMessage);
  const openLink = useLinkHandler();
  const message = useRouteState('/inbox/:messageId');
  if (!message?.id) return <Redirect to="/inbox" />;

  const attachment = readAttachment(message);
  // An attachment decides about the button even when it has no usable link: message.link is then
  // not tried and no button appears.
  const link = attachment ? attachment.link : readButtonLink(message.link);
  // Missing or empty text is returned as it is, because an element would be truthy and defeat the
  // checks that follow, such as the headline's fallback to message.title.
  const html = (text?: string) => text && <SanitizedHtml component="span" html={text} />;
  const subhead = attachment ? html(attachment.subhead) : message.body;

  return (
    <PageBody>
      <PagePadding>
        <ContentColumn>
          <H2 component="h1">{(attachment && html(attachment.headline)) || message.title}</H2>
          {subhead && (
            <Body1 component="h2" margin="1rem 0">
              {subhead}
            </Body1>
          )}
          {attachment?.body && <Body2 component={SanitizedHtml} html={attachment.body} />}
          {link && (
            <PaddingBox top>
              <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={() => openLink(link.url)}>
                {link.text}
              </Button>
            </PaddingBox>
          )}
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
