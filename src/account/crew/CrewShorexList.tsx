import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { refreshShorexByDate } from '~/core/actions/shorex';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isDayLoading } from '~/purchase/excursions/catalog/selectors';
import { ShorexDateSelect } from '~/purchase/excursions/ShorexDateSelect';
import { ExcursionTile } from '~/purchase/excursions/tile/ExcursionTile';
import {
  areCurrentExcursionsFetched,
  augmentedUserShorex,
  shorexCurrentDate,
} from '~/state/purchase/shorexTours';
import type { DatedShorex } from '~/state/types/shorex';
import { Card } from '~/widgets/cards/Card';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { CardGrid } from '~/widgets/layout/CardGrid';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { MarginBox } from '~/widgets/page/MarginBox';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1, H1, H3 } from '~/widgets/typography/Typography';
import { CrewGuestSelector } from './CrewGuestSelector';

/** Says why the list is empty. A day that has not loaded is not a day without excursions. */
const NoExcursions = ({ onRetry }: { onRetry(): void }) => {
  const isLoading = useSelector(isDayLoading);
  const isLoaded = useSelector(areCurrentExcursionsFetched);
  if (isLoading) return <TextPlaceholder height={120} />;
  if (!isLoaded) return <LoadFailedNotice onRetry={onRetry} />;
  return [messages.shorexNotAvailable, messages.checkOutEvents].map(text => (
    <Body1 key={text.id} align="center" margin="1rem 0">
      <Text message={text} />
    </Body1>
  ));
};

/** The excursions of a day, for a crew member who helps a guest. Nothing can be cancelled from here. */
export const CrewShorexList = () => {
  const dispatch = useDispatch();
  const date = useSelector(shorexCurrentDate);
  const excursions = useSelector(augmentedUserShorex);
  const [toCancel, setToCancel] = useState<DatedShorex>();
  usePageTitle('Crew shorex');

  useLayoutEffect(() => {
    dispatch(refreshCruiseItinerary());
  }, [dispatch]);

  useLayoutEffect(() => {
    if (date) dispatch(refreshShorexByDate({ date }));
  }, [dispatch, date]);

  const reload = () => dispatch(date ? refreshShorexByDate({ date, force: true }) : refreshCruiseItinerary());

  return (
    <PageBody>
      <PagePadding>
        <ContentColumn>
          <H1 align="center">Ugly Identifier that this is crew</H1>
          <CrewGuestSelector />
          <MarginBox margin="1.5rem 0">
            <ShorexDateSelect />
          </MarginBox>
          <H3 component="h2" align="center">
            Placeholder for Shorex tour sorter and searcher
          </H3>
        </ContentColumn>
        <CardGrid>
          {excursions.map(excursion => (
            <Card key={excursion.departure.idTourDprt}>
              <ExcursionTile
                excursion={excursion}
                isForCrew
                condensed
                showAvailability
                handleRemoveShorexItem={() => setToCancel(excursion)}
              />
            </Card>
          ))}
        </CardGrid>
        {excursions.length === 0 && <NoExcursions onRetry={reload} />}
      </PagePadding>
      <AppDialog
        type={DIALOG_ALERT}
        isOpen={toCancel !== undefined}
        title={formatMessage(messages.alert)}
        message={formatMessage(messages.shorexCantBeCancelled)}
        buttons={{
          ok: {
            label: formatMessage(messages.ok),
            ariaLabel: formatMessage(messages.shorexEventCantBeCancelled, { title: toCancel?.nameExcursion }),
          },
        }}
        onButtonPress={() => setToCancel(undefined)}
      />
    </PageBody>
  );
};
