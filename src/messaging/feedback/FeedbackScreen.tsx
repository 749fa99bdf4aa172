/*
 * Chooses what the feedback route shows from the user's feature state: the form or its thanks,
 * Wi-Fi instructions, or a content page. A success flag in the store decides between form and
 * thanks, so the screen clears that status on entry and destroys the form's state on leaving. The
 * button on the thanks dispatches the same reset, which brings the form back without navigation.
 */
import { type ComponentType, useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { resetFeedbackStatus } from '~/core/actions/feedback';
import { destroyForm } from '~/core/actions/forms';
import { pageRoot } from '~/core/constants/content';
import { FORM_NAMES } from '~/core/constants/forms';
import type { FeatureState } from '~/core/constants/states';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { WifiInstructions } from '~/frame/wifi/WifiInstructions';
import { messages } from '~/messages/messages';
import { userIsAuthenticated } from '~/state/account/session';
import { feedbackSuccess } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { InfoPage } from '~/widgets/page/InfoPage';
import { keepFocusNearby } from '~/widgets/page/keepFocusNearby';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { FeedbackForm } from './FeedbackForm';

const PAGE_ID = 'feedback';

const FeedbackThanks = () => {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(userIsAuthenticated);
  const text = (isSignedIn && messages.nonanonymousFeedbackSubmit) || messages.anonymousFeedbackSubmit;
  return (
    <InfoPage title={messages.submittedFeedbackTitle}>
      <Body2 align="center" margin="0 0 2rem">
        <Text message={text} />
      </Body2>
      <Button
        ref={keepFocusNearby}
        type="button"
        kind={BUTTON_KINDS.PRIMARY_CTA}
        buttonWidth="100%"
        onClick={() => dispatch(resetFeedbackStatus())}
      >
        <Text message={messages.submitAdditionalFeedback} />
      </Button>
    </InfoPage>
  );
};

const Feedback = () => (useSelector(feedbackSuccess) ? <FeedbackThanks /> : <FeedbackForm />);
const AboutFeedback = () => <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />;

/**
 * The Record type makes the compiler ask for an entry per FeatureState, so a newly added state
 * cannot be left without content.
 */
const CONTENT: Record<FeatureState, ComponentType> = {
  ON_SHIP_AUTH: Feedback,
  ON_SHIP_UNAUTH: Feedback,
  ON_SHIP_NO_MATCH: Feedback,
  NO_NETWORK_AUTH: Feedback,
  OFF_SHIP_AUTH: WifiInstructions,
  PRE_BOARDING: WifiInstructions,
  AUTHENTICATED: AboutFeedback,
  UNAUTHENTICATED: AboutFeedback,
};

export const FeedbackScreen = () => {
  const dispatch = useDispatch();
  useFreshAnchorPage(pageRoot, PAGE_ID, () => dispatch(resetFeedbackStatus()));
  // A layout effect runs before the browser paints, so a success left from an earlier visit does
  // not flash the thanks. The void keeps the dispatched action from being returned, since React
  // would take a returned value for a cleanup.
  useLayoutEffect(() => void dispatch(resetFeedbackStatus()), [dispatch]);
  // The effect only returns a cleanup, so the form is destroyed on unmount and survives a change
  // of content inside the screen.
  useEffect(() => () => void dispatch(destroyForm(FORM_NAMES.FEEDBACK)), [dispatch]);

  const Content = CONTENT[useSelector(userFeatureState)];
  return <Content />;
};
