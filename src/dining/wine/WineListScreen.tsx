/*
 * Shows the wine list under three filters that depend on each other. The choice is held here as
 * `wanted`, and each render passes it through `filterWines` to get the options, the choices that
 * are still valid and the rows. Rows are drawn in two passes after a change, so that the filters
 * respond before a long list is ready. An empty list gives the unavailable page or, aboard and no
 * longer loading, a notice with a retry.
 */
import { useDeferredValue, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getWineList } from '~/core/actions/dining';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appWinelist, isOnShipNetwork } from '~/state/app';
import { NO_ITEMS } from '~/state/empty';
import { shownLocation } from '~/state/router';
import { isWaitingFor } from '~/state/waiting';
import { theme } from '~/theme/theme';
import { SearchableMultiSelect } from '~/widgets/fields/SearchableMultiSelect';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useWindowSize } from '~/widgets/hooks/useWindowSize';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Stack, UnavailablePage } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { Body3, H1 } from '~/widgets/typography/Typography';
import { WineListItems } from './WineListItems';
import { filterWines, NO_FILTERS, type WineFilters } from './wineFilters';

/**
 * The order is that of the filter chain, and each name is also a key of `messages`, `options` and
 * `chosen`.
 */
const FILTERS = ['category', 'country', 'region'] as const;

/** A filter change draws this many rows at once, more than fit under the filters, and the rest in the background. */
const ROWS_DRAWN_FIRST = 12;

/**
 * `parseInt` stops at the unit, so a breakpoint written as `600px` gives 600.
 */
const TABLET_WIDTH_PX = Number.parseInt(theme.breakpoints.tablet, 10);

interface WineFilterSelectProps {
  label: string;
  options: readonly string[];
  values: readonly string[];
  onChange(values: string[]): void;
}

/**
 * The id is built from the label, so no two filters may share a label. A filter without options
 * stays in place but is disabled, such as the region before a country is chosen.
 */
const WineFilterSelect = ({ label, options, values, onChange }: WineFilterSelectProps) => (
  <SearchableMultiSelect
    id={`wine-${label}`}
    label={titleCase(label)}
    disabled={options.length === 0}
    options={options.map(value => ({ value, label: titleCase(value) }))}
    values={values}
    chipLimit={useWindowSize().width < TABLET_WIDTH_PX ? 2 : 4}
    onChange={chosen => onChange(chosen.map(({ value }) => value))}
  />
);

export const WineListScreen = () => {
  const dispatch = useDispatch();
  const wines = useSelector(appWinelist) ?? NO_ITEMS;
  const isLoading = useSelector(isWaitingFor(getWineList.type));
  const isAboard = useSelector(isOnShipNetwork);
  // The rows append a slash and the wine's id, so a slash at the end is cut: `/wines/` and
  // `/wines` both lead to `/wines/7`.
  const listPath = useSelector(shownLocation)?.pathname.replace(/\/$/, '') ?? '';
  const [wanted, setWanted] = useState(NO_FILTERS);
  // `wanted` can hold values that a newly arrived list does not offer, so the fields show `chosen`
  // instead.
  const { options, chosen, shown } = filterWines(wines, wanted);
  // Right after a change the deferred value is still the old choice, so this is false and the rows
  // are cut to the first few. React then renders again in the background with the new value, and
  // the full list follows. The comparison is by identity, so `wanted` must stay the same object
  // between changes, or the list would never settle.
  const isSettled = useDeferredValue(wanted) === wanted;
  usePageTitle(messages.wineListCatalog);

  // The change is laid over the valid choices and filtered again before it is stored, so dropped
  // values are forgotten. If red and Spain are chosen and white has no Spanish wine, switching to
  // white stores no country, and going back to red does not bring Spain back.
  const choose = (change: Partial<WineFilters>) =>
    setWanted(filterWines(wines, { ...chosen, ...change }).chosen);

  // Only the ship serves the list, so "Try Again" is offered only aboard.
  if (wines.length === 0 && (isLoading || !isAboard)) return <UnavailablePage isLoading={isLoading} />;
  return (
    <PageBody>
      <PagePadding>
        <ContentColumn>
          <H1 align="center" margin="0 0 1rem">
            <Text message={messages.wineListTitle} />
          </H1>
          {wines.length === 0 ? (
            <LoadFailedNotice onRetry={() => dispatch(getWineList({ force: true }))} />
          ) : (
            <Stack $gap="0.75rem">
              {FILTERS.map(filter => (
                <WineFilterSelect
                  key={filter}
                  label={formatMessage(messages[filter])}
                  options={options[filter]}
                  values={chosen[filter]}
                  onChange={values => choose({ [filter]: values })}
                />
              ))}
              <Body3 align="center" italic margin="0.5rem 0">
                <Text message={messages.wineListDisclaimer} />
              </Body3>
              <WineListItems
                wines={isSettled ? shown : shown.slice(0, ROWS_DRAWN_FIRST)}
                listPath={listPath}
              />
            </Stack>
          )}
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
