/*
 * Handles a link to a guide whose pages may not be loaded yet. It requests the guides on opening
 * and waits until the wanted one has pages. Then it steps back and makes that guide active, which
 * lets the modal show it over the earlier screen. If the request ends without those pages, the
 * guest can load again or go back.
 */
import { useDispatch, useSelector } from 'react-redux';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { pageCollectionKey } from '~/core/helpers/paths';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { messages } from '~/messages/messages';
import { isWaitingFor } from '~/state/waiting';
import { Button } from '~/widgets/button/Button';
import { ButtonRow } from '~/widgets/button/ButtonRow';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { useStepBack, useStepBackOnce } from '~/widgets/hooks/useStepBackOnce';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1, H1 } from '~/widgets/typography/Typography';
import { useGuidePages } from './useGuidePages';

const { fetchGuidedPages } = guidedFeatureActions.featureActions;
const { guidedFeatureSetActive } = guidedFeatureActions.activeActions;

/** The screen of "/content/:root/guide/:id". It opens the guide over the screen that the guest came from. */
export const GuideLoadingPage = () => {
  const dispatch = useDispatch();
  // The parameters can be absent, in which case both parts of the key are undefined.
  const { root, id } = useScreenRoute().params ?? {};
  // The same kind of key as `featureId` in `ActiveGuide`, since both are looked up with
  // `useGuidePages` and this one becomes the active id.
  const featureKey = pageCollectionKey(root, id);
  // A guide without pages counts as not loaded, because `ActiveGuide` would show nothing for it.
  // Once the request is over, that brings up the message with the two buttons.
  const isLoaded = useGuidePages(featureKey).length > 0;
  const isLoading = useSelector(isWaitingFor(fetchGuidedPages.type));
  const stepBack = useStepBack('/');
  // Shared by the opening of the screen, the pull to refresh and the reload button, so all three
  // show the same loading state.
  const load = () => dispatch(fetchGuidedPages());

  usePageTitle(messages.guidePageTitle);
  useOnOpen(load);
  usePullRefresh('reloadGuide', load);
  // The key stays undefined until the pages are there, which holds the step back. No schedule id
  // is passed on, so closing this guide later changes no schedule entry. `'/'` is the same
  // fallback that the "go back" button has.
  useStepBackOnce(isLoaded ? featureKey : undefined, key => dispatch(guidedFeatureSetActive(key)), '/');

  return (
    <PageBody>
      <LoadingOverlay display={isLoading} />
      <PagePadding>
        <ContentColumn>
          <H1 align="center">
            <Text message={messages.guidePageTitle} />
          </H1>
          {!isLoading && !isLoaded && (
            <>
              <Body1 align="center" margin="1rem 0">
                <Text message={messages.guidePageBody} />
              </Body1>
              <ButtonRow>
                <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} buttonWidth="128px" onClick={load}>
                  <Text message={messages.reload} />
                </Button>
                <Button
                  type="button"
                  kind={BUTTON_KINDS.SECONDARY_CTA}
                  buttonWidth="128px"
                  onClick={stepBack}
                >
                  <Text message={messages.goBack} />
                </Button>
              </ButtonRow>
            </>
          )}
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
