/*
 * Shows the life-on-board content of the ship as folding sections and refreshes it on opening.
 * Records from the store are turned into accordion sections, which `NestedAccordionList` draws on
 * two levels. A record with an untitled section of two topics and a titled one of three shows two
 * entries directly and one nested accordion below them; a titled section without topics is left
 * out. Whether any records are stored decides between loading state, failure notice and a quiet
 * refresh.
 */
import { useDispatch, useSelector } from 'react-redux';
import { lifeOnboardActions } from '~/core/actions/help';
import { messages } from '~/messages/messages';
import { appLifeOnboard } from '~/state/app';
import type { LifeOnboardRecord, LifeOnboardTopic } from '~/state/types/content';
import { isWaitingFor } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { InfoPage } from '~/widgets/page/InfoPage';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body1, Body2, H3 } from '~/widgets/typography/Typography';
import { type AccordionSection, NestedAccordionList } from './NestedAccordionList';

type Section = AccordionSection<LifeOnboardTopic>;

const { refreshLifeOnboard } = lifeOnboardActions;

/**
 * The heading element follows the nesting, so the page outline stays in order for screen readers.
 * With `unmountOnExit` the content of a closed section leaves the DOM.
 */
const levelWith = (heading: 'h2' | 'h3') => ({
  square: true,
  slotProps: { heading: { component: heading }, transition: { unmountOnExit: true } },
});

const TOP_LEVEL = { ...levelWith('h2'), dark: true, elevation: 2 };
const NESTED_LEVEL = { ...levelWith('h3'), elevation: 0, dense: true, divider: true };

const Entries = styled('div')({ padding: '0.5rem 1rem', '& div > p': { margin: '0 0 0.75rem' } });

/**
 * Titles look like headings but are paragraphs, which keeps single entries out of the page
 * outline. A missing description becomes an empty string before it reaches `SanitizedHtml`.
 */
const LifeOnboardEntryList = ({ details }: Pick<Section, 'details'>) => (
  <Entries>
    {details?.map(({ id, title, description = '' }) => (
      <section key={id}>
        <H3 component="p">{title}</H3>
        <Body2 component={SanitizedHtml} html={description} />
      </section>
    ))}
  </Entries>
);

/**
 * Shared by records and their titled sections. Each function receives the section it draws, so
 * nothing has to be bound per record.
 */
const renderers: Pick<Section, 'renderSummary' | 'renderDetails'> = {
  renderSummary: ({ summary }) => (
    <Body1 component="span" color="inherit">
      {summary}
    </Body1>
  ),
  renderDetails: ({ details }) => <LifeOnboardEntryList details={details} />,
};

/** The entries of untitled sections stand directly under their record; titled sections fold on their own. */
const toLifeOnboardSections = (records: readonly LifeOnboardRecord[]): readonly Section[] =>
  records.map(({ id, title, sections }) => ({
    ...renderers,
    id,
    summary: title,
    details: sections.filter(section => !section.title).flatMap(({ topics }) => topics),
    sections: sections
      .filter(section => section.title && section.topics.length > 0)
      .map(section => ({ ...renderers, id: section.id, summary: section.title, details: section.topics })),
    accordion: NESTED_LEVEL,
  }));

export const LifeOnboardScreen = () => {
  const dispatch = useDispatch();
  // Missing content counts as empty, so it leads to a forced load and, after a failure, to the
  // notice.
  const records = useSelector(appLifeOnboard) ?? [];
  const isEmpty = records.length === 0;
  // Stored content stays readable while a slow search refreshes it.
  const isLoading = useSelector(isWaitingFor(refreshLifeOnboard.type)) && isEmpty;
  // The request is forced only while there is nothing to show. The retry button appears only in
  // that state, so a retry is forced too, while reopening a filled page leaves the refresh
  // unforced.
  const load = () => dispatch(refreshLifeOnboard({ force: isEmpty }));
  useOnOpen(load);

  // The notice waits until the request has ended; without the check on `isLoading` it would claim
  // a failure during the first load.
  return (
    <InfoPage title={messages.lifeOnboardTitle} isLoading={isLoading}>
      {isEmpty && !isLoading && <LoadFailedNotice onRetry={load} />}
      <NestedAccordionList accordion={TOP_LEVEL} sections={toLifeOnboardSections(records)} />
    </InfoPage>
  );
};
