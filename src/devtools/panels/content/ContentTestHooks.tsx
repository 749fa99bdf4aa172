/*
 * Shows the page collections and the guided features of the store as trees, and lets a developer
 * open a page of either, set the active guided feature or fetch the guided pages. The keys of the
 * two store objects fill the selects, and a chosen key becomes a route to navigate to or the
 * argument of an action.
 */
import { useDispatch, useSelector } from 'react-redux';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { navigatePush } from '~/core/actions/navigation';
import { activeGuidedFeature, appPageCollection, guidedFeatures } from '~/state/app';
import { Divider } from '~/widgets/layout/Divider';
import { ToolButton } from '../../ToolButton';
import { TreeViewer } from '../../TreeViewer';
import { KeySelect } from '../KeySelect';
import { Heading } from '../layout';
import { GuideScheduleTable } from './GuideScheduleTable';

const { activeActions, featureActions } = guidedFeatureActions;

/** A key is a root and an id, joined by a hyphen. The id may hold more hyphens. */
const contentRoute = (kind: 'pages' | 'guide', key: string) => {
  // The rest pattern and the join undo the split after the first hyphen: for `pages`, the key
  // `abc-12-3` gives the root `abc` and the id `12-3`, hence `/content/abc/pages/12-3`.
  const [root, ...id] = key.split('-');
  return `/content/${root}/${kind}/${id.join('-')}`;
};

export const ContentTestHooks = () => {
  const dispatch = useDispatch();
  // The empty objects stand in until the store holds the data, because `Object.keys` would throw
  // on undefined.
  const pages = useSelector(appPageCollection) ?? {};
  const guides = useSelector(guidedFeatures) ?? {};

  return (
    <>
      <Heading>Page Collections</Heading>
      <TreeViewer label="Page Collection" showsLabel data={pages} />
      <KeySelect
        label="Check Anchor Page"
        keys={Object.keys(pages)}
        onChoose={key => dispatch(navigatePush(contentRoute('pages', key)))}
      />
      <Divider />
      <Heading>Guided Features</Heading>
      <TreeViewer label="Guided Features" showsLabel data={guides} />
      <KeySelect
        label="Active Guided Feature"
        placeholder="Inactive"
        keys={Object.keys(guides)}
        value={useSelector(activeGuidedFeature)?.featureId}
        onChoose={key => dispatch(activeActions.guidedFeatureSetActive(key))}
      />
      <KeySelect
        label="Check Guide Page"
        keys={Object.keys(guides)}
        onChoose={key => dispatch(navigatePush(contentRoute('guide', key)))}
      />
      <ToolButton onClick={() => dispatch(featureActions.fetchGuidedPages())}>
        Fetch Guided Features
      </ToolButton>
      <Divider />
      <GuideScheduleTable />
    </>
  );
};
