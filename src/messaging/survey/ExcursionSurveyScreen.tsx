/*
 * Opens the survey kit's form as soon as the screen is shown and displays a short text meanwhile.
 * The parameters are gathered from the store and the route, the form is awaited, and then the
 * guest is sent to the home path.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { logApp } from '~/core/log';
import { devicePlatform } from '~/core/phone/device';
import { hasSurveyKit, showSurveyForm } from '~/core/phone/surveyKit';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { messages } from '~/messages/messages';
import type { RootState } from '~/state/types/root';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { surveyParameters } from './surveyParameters';

const FORM_IDS = { Android: '29148', iOS: '29147' };

/** Hands over to the survey kit's form, and leads home when the form is done or cannot be shown. */
export const ExcursionSurveyScreen = () => {
  const store = useStore<RootState>();
  const route = useScreenRoute();
  const departureId = route.params?.departureID;

  // As an effect event it reads the current route and state without being a dependency of the
  // effect, so a new route object does not open the form again.
  const showSurvey = useEffectEvent(async () => {
    const parameters = surveyParameters(store.getState(), route);
    const platform = devicePlatform();
    if (!parameters) logApp("Not rendering form because we don't have data for user and excursion");
    else if (platform && hasSurveyKit()) await showSurveyForm(FORM_IDS[platform] ?? FORM_IDS.iOS, parameters);
  });

  useEffect(() => {
    if (!departureId) return;
    let isOpen = true;
    // The catch comes before the then, so a failed form is logged and still leads home.
    showSurvey()
      .catch(error => logApp('The survey form has failed', error))
      .then(() => isOpen && store.dispatch(navigateReplace('/')));
    // After leaving, or when the departure changes, a late answer must not navigate.
    return () => {
      isOpen = false;
    };
  }, [store, departureId]);

  return (
    <PageBody>
      <Body1 align="center" margin="3rem 1.5rem">
        <Text message={messages.medalliaShorexSurveyPageText} />
      </Body1>
    </PageBody>
  );
};
