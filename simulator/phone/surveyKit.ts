/*
 * Simulates a survey kit that has to be initialized with one of two demo tokens. It publishes
 * these as defaults in window.config, where values already present win.
 */
import type { SurveyKitPlugin } from '~/core/phone/bridge';
import { answer } from './calls';

const TOKENS = { iosToken: 'demo.survey-kit.ios', androidToken: 'demo.survey-kit.android' };

// A deployment supplies its tokens in `scripts/config.js`.
window.config = { medallia: TOKENS, ...window.config };

let isInitialized = false;

export const surveyKit: SurveyKitPlugin = {
  logLevels: { OFF: 0, ERROR: 1, DEBUG: 2 },
  initialize: (token, done, failed) => {
    // A wrong token is refused before the flag is set, so the app can try again with a valid one.
    if (!Object.values(TOKENS).includes(token)) return answer(failed, 'Error 1002: the token is not valid');
    // After one success, further calls fail until the page reloads.
    if (isInitialized) return answer(failed, 'Error 1003: the kit is already initialized');
    isInitialized = true;
    answer(done, 'initialized');
  },
  setLogLevel: () => {},
  setCustomParameters: () => {},
  showForm: (formId, done) => {
    window.alert(`The survey kit shows its form ${formId}.\n\nOK finishes the survey.`);
    answer(done, undefined);
  },
};
