import { filter, mergeMap } from 'rxjs';
import { applicationStart, locationChanged } from '~/core/actions/app';
import { clearFormError, destroyForm, initializeForm } from '~/core/actions/forms';
import type { RegistrationValues } from '~/core/actions/registration';
import { FORM_NAMES } from '~/core/constants/forms';
import { flattenActions } from '~/core/epics/actionList';
import type { ActionList, AppEpic } from '~/core/epics/types';
import { currentLocation, previousLocation, routeStateAt } from '~/state/router';
import type { RootState } from '~/state/types/root';

const FORM = FORM_NAMES.REGISTRATION;

const INITIAL_VALUES: Partial<RegistrationValues> = {
  countryCode: 'us',
  marketingOptIn: false,
  termsOfUse: false,
};

const FORM_PATHS = ['/registration', '/termsofuse', '/content/jex/pages/privacypolicy'];

export const belongsToRegistration = (path: string) =>
  FORM_PATHS.some(start => path.toLowerCase().startsWith(start));

const atNewPlace = (state: RootState): ActionList => {
  if (!belongsToRegistration(currentLocation(state))) return state.form[FORM] && destroyForm(FORM);
  const { forceInitialize } = routeStateAt(state, '/registration/onboard/step/:step') ?? {};
  const isNew = forceInitialize || !belongsToRegistration(previousLocation(state));
  // redux-form keeps the error of a form that it initializes again.
  return isNew && [clearFormError(FORM), initializeForm(FORM, INITIAL_VALUES)];
};

/**
 * Keeps the registration form's values across its steps, the keycard scan and the terms of use. Any other
 * route destroys the form, so that the next visit starts empty.
 */
export const registrationFormEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(action => locationChanged.match(action) || applicationStart.match(action)),
    mergeMap(() => flattenActions(atNewPlace(state$.value))),
  );
