/*
 * Shows the FAQ as groups that unfold, either straight to their questions or to a second level of
 * categories. Opening the screen requests the answers, and the store decides what appears
 * meanwhile: the stored groups, a loading state, or a notice with a retry.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { faqActions } from '~/core/actions/help';
import { devicePlatform } from '~/core/phone/device';
import { messages } from '~/messages/messages';
import { appFaq } from '~/state/app';
import type { FaqGroup } from '~/state/types/content';
import { isWaitingFor } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { AccordionItem } from '~/widgets/collapsibles/AccordionItem';
import { AccordionList } from '~/widgets/collapsibles/AccordionList';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { InfoPage } from '~/widgets/page/InfoPage';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body2, H3 } from '~/widgets/typography/Typography';

const IOS_SETTLING_MS = 200;

/** On iOS the accordions render only after a short delay, once the page has settled. */
const useIsSettling = () => {
  // Read once for the initial state. On other platforms it starts as false, so the page need not
  // wait, and the timer below changes nothing.
  const [isSettling, setIsSettling] = useState(() => devicePlatform() === 'iOS');
  useEffect(() => {
    // setTimeout hands its third argument to the callback, so this calls setIsSettling(false). The
    // cleanup stops the timer if the screen closes earlier.
    const timer = setTimeout(setIsSettling, IOS_SETTLING_MS, false);
    return () => clearTimeout(timer);
  }, []);
  return isSettling;
};

/**
 * The rule for p reaches the paragraphs inside the answer's HTML, which get no styles of their own
 * here.
 */
const Entry = styled('div')({ padding: '0.5rem 1rem 0.5rem 0', '& p': { margin: '0 0 0.5rem' } });

const FaqEntry = ({ question, answer }: { question: string; answer: string }) => (
  <Entry>
    <H3 component="h4">{question}</H3>
    <Body2 component={SanitizedHtml} html={answer} />
  </Entry>
);

/**
 * The question serves as the key, so it has to be unique within its category.
 */
const questionsOf = ({ items }: FaqGroup['categories'][number]) =>
  items?.map(item => <FaqEntry key={item.question} {...item} />);

/**
 * Without nesting the category titles are not shown, and the questions of all categories follow
 * one another. The reducer sets isNested.
 */
const GroupContent = ({ categories, isNested }: FaqGroup) =>
  isNested ? (
    <AccordionList singleSelect>
      {categories.map(category => (
        <AccordionItem key={category.title} label={category.title} headingLevel={3} nested>
          {questionsOf(category)}
        </AccordionItem>
      ))}
    </AccordionList>
  ) : (
    categories.map(questionsOf)
  );

export const FaqScreen = () => {
  const dispatch = useDispatch();
  const groups = useSelector(appFaq) ?? [];
  const isEmpty = groups.length === 0;
  const isFetching = useSelector(isWaitingFor(faqActions.fetchFaq.type));
  // Stored answers stay readable while a slow search refreshes them.
  const isLoading = useIsSettling() || (isFetching && isEmpty);
  // Serves both the opening and the retry. The retry is offered only for an empty list, so it is a
  // forced request, while opening with stored answers sends an ordinary one.
  const load = () => dispatch(faqActions.fetchFaq({ force: isEmpty }));
  useOnOpen(load);

  return (
    <InfoPage title={messages.faqTitle} isLoading={isLoading}>
      {!isLoading && isEmpty && <LoadFailedNotice onRetry={load} />}
      {!isLoading && (
        <AccordionList singleSelect>
          {groups.map(group => (
            <AccordionItem key={group.name} label={group.name} headingLevel={2}>
              <GroupContent {...group} />
            </AccordionItem>
          ))}
        </AccordionList>
      )}
    </InfoPage>
  );
};
