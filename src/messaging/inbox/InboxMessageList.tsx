/*
 * Renders the inbox as sections by day, with a row per message and the banner about push
 * notifications above them. The grouping comes ready from the inboxDays selector, so nothing is
 * sorted or filtered here. With no days to show, the loading and failure state in the store
 * decides between an overlay, a notice with a retry and the empty inbox. The retry itself is
 * handed in by the caller.
 */
import { useSelector } from 'react-redux';
import { messagesActions } from '~/core/actions/inbox';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appInbox } from '~/state/messaging/inbox';
import { isWaitingFor } from '~/state/waiting';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Icons } from '~/widgets/icons/Icons';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { PlainList } from '~/widgets/lists/PlainList';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { Body1, Body3Bold } from '~/widgets/typography/Typography';
import { InboxMessageRow } from './InboxMessageRow';
import { inboxDays } from './inboxDays';
import { PushDisabledBanner } from './PushDisabledBanner';

const Days = styled('div')({ width: '100%', maxWidth: '720px', margin: '0 auto', paddingBottom: PAGE_END });
const DayLabel = styled(Body3Bold)({ padding: '0.5rem 1rem', background: theme.sectionBackground });
const Middle = styled('div')({
  margin: 'auto',
  padding: '2rem',
  color: theme.iconLightGrey,
  textAlign: 'center',
});

/**
 * The icon stands for the text, so it gets an image role and a label. The label is an attribute
 * and needs a plain string, hence formatMessage where the visible text uses the Text component.
 */
const EmptyInbox = () => (
  <Middle>
    <Icons.Inbox
      width={96}
      role="img"
      aria-hidden={undefined}
      aria-label={formatMessage(messages.emptyInbox)}
    />
    <Body1>
      <Text message={messages.emptyInbox} /> - <br />
      <Text message={messages.checkBackLater} />
    </Body1>
  </Middle>
);

/**
 * Loading is checked before failure, so a retry after a failed load shows the overlay and not the
 * old notice. The waiting key is the type of fetchMessages, which the inbox epic sets as its
 * waitingIdentifier; the two must stay the same.
 */
const NoMessages = ({ onRetry }: { onRetry(): void }) => {
  const isLoading = useSelector(isWaitingFor(messagesActions.fetchMessages.type));
  const { hasFailed } = useSelector(appInbox);
  if (isLoading) return <LoadingOverlay display />;
  return hasFailed ? <LoadFailedNotice onRetry={onRetry} /> : <EmptyInbox />;
};

export const InboxMessageList = ({ onRetry }: { onRetry(): void }) => {
  usePageTitle(messages.inbox);
  // Each label occurs once, because the selector groups by it in a Map, so it can serve as the key
  // of its section.
  const days = useSelector(inboxDays);
  return (
    <PageBody>
      <ScreenReaderPageTitle>
        <Text message={messages.inbox} />
      </ScreenReaderPageTitle>
      <PushDisabledBanner />
      {days.length === 0 ? (
        <NoMessages onRetry={onRetry} />
      ) : (
        <Days>
          {days.map(day => (
            <section key={day.label}>
              <DayLabel component="h2" color="secondary">
                {day.label}
              </DayLabel>
              <PlainList>
                {day.messages.map(message => (
                  <li key={message.id}>
                    <InboxMessageRow message={message} />
                  </li>
                ))}
              </PlainList>
            </section>
          ))}
        </Days>
      )}
    </PageBody>
  );
};
