import { useSelector } from 'react-redux';
import { entryOf } from '~/core/helpers/records';
import { appPageCollection, guidedFeatures } from '~/state/app';

/** The pages of a guide that have something to show. Editors may withdraw the pages, or the whole guide, at any time. */
export const useGuidePages = (featureId: string) => {
  const guide = entryOf(useSelector(guidedFeatures), featureId);
  const pageCollection = useSelector(appPageCollection);
  return (guide?.pages ?? [])
    .flatMap(({ pageKey }) => pageCollection?.[pageKey] ?? [])
    .filter(({ headline, body, image }) => headline || body || image);
};
