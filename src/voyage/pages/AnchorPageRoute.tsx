/*
 * Takes the root and id from the route and shows that content page. Pages under the offline root
 * are read from the store alone, so they open without a request.
 */
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { OFFLINE_ROOT } from '../guidedFeatures/offlineGuide';

/**
 * A component of its own because the hook must not be called conditionally: the offline branch has
 * to skip the fetch.
 */
const FetchedPage = ({ root, id }: { root: string; id: string }) => {
  useFreshAnchorPage(root, id);
  return <AnchorPageScreen pageRoot={root} pageId={id} />;
};

/** The screen of "/content/:root/pages/:id". */
export const AnchorPageRoute = () => {
  const { root = '', id = '' } = useScreenRoute().params ?? {};
  return root === OFFLINE_ROOT ? (
    <AnchorPageScreen pageRoot={root} pageId={id} />
  ) : (
    <FetchedPage root={root} id={id} />
  );
};
