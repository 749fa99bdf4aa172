/*
 * Shows the spa's categories as cards, and loads them when the screen mounts, when the feature
 * state changes, on a pull to refresh and on a retry. These all go through the one load of
 * useCatalog, and the categories it gives back decide what the page shows.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { SPA_IMAGES } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userFeatureState } from '~/state/featureState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { useIsCovered } from '~/widgets/hooks/useSettled';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { useCatalog } from '../hooks';
import { isLoadingCatalog } from '../selectors';
import { CatalogPage } from './CatalogPage';
import { SpaCardGrid, SpaCardSkeletons, SpaCategoryCard } from './cards';

export function SpaCatalogScreen() {
  const { categories, load } = useCatalog();
  const isCovered = useIsCovered(isLoadingCatalog, categories.length > 0);
  const featureState = useSelector(userFeatureState);
  usePageTitle(messages.browseSpaCatalog);
  usePullRefresh('onRefresh', load);

  // The effect event calls the load of the latest render, so the effect need not depend on load
  // itself.
  const reload = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the feature state is what triggers the load
  useLayoutEffect(() => void reload(), [featureState]);

  // The order matters: an empty list counts as a failed load only once the skeletons no longer
  // cover the page.
  const content = () => {
    if (isCovered) return <SpaCardSkeletons lines={1} />;
    if (categories.length === 0) return <LoadFailedNotice onRetry={load} />;
    return (
      <SpaCardGrid>
        {categories.map(category => (
          <SpaCategoryCard key={category.serviceGroup} category={category} />
        ))}
      </SpaCardGrid>
    );
  };
  return (
    <CatalogPage image={{ src: SPA_IMAGES.header }} title={formatMessage(messages.categoryCatalogHeader)}>
      {content()}
    </CatalogPage>
  );
}
