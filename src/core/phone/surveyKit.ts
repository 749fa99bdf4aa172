import { askPlugin } from './askPlugin';
import type { SurveyKitPlugin } from './bridge';
import { devicePlatform, plugin } from './device';

declare global {
  interface Window {
    /** The deployment's settings, from `scripts/config.js`. */
    config?: { medallia?: { iosToken?: string; androidToken?: string } };
  }
}

/** The kit's token for this platform. It is a secret: keep it out of logs and reports. */
export const surveyKitToken = () =>
  window.config?.medallia?.[devicePlatform() === 'Android' ? 'androidToken' : 'iosToken'];

const NO_SURVEY_KIT = new Error('The survey kit is not available');

/** False in a plain browser, and in a shell without the kit. */
export const hasSurveyKit = () => plugin('surveyKit') !== undefined;

/** Resolves with the kit's result. A kit that runs already rejects with an error whose text contains "1003". */
export const initializeSurveyKit = (apiToken: string) =>
  askPlugin<SurveyKitPlugin, unknown>(plugin('surveyKit'), NO_SURVEY_KIT, (kit, done, failed) =>
    kit.initialize(apiToken, done, failed),
  );

/** Takes a name from the kit's table of levels. Any other name switches the kit's log off. */
export const setSurveyKitLogLevel = (name = 'OFF') => {
  const kit = plugin('surveyKit');
  kit?.setLogLevel(kit.logLevels[name] ?? kit.logLevels.OFF);
};

/** Shows a form whose answers carry these parameters, and resolves when the guest is done with it. */
export const showSurveyForm = (formId: string, parameters: Readonly<Record<string, unknown>>) =>
  askPlugin<SurveyKitPlugin, void>(plugin('surveyKit'), NO_SURVEY_KIT, (kit, done, failed) => {
    kit.setCustomParameters(parameters);
    kit.showForm(formId, done, failed);
  });
