/*
 * Shows the state of the survey kit, sets its log level and opens a survey form by its id. The
 * plugin object tells whether the kit is present and which log levels exist, while the store holds
 * the initialized state and the chosen level. Initialization and the log level go through
 * dispatched actions, whereas the form is opened by a direct call on the plugin.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { surveyKitActions } from '~/core/actions/surveyKit';
import { logApp } from '~/core/log';
import { devicePlatform, plugin } from '~/core/phone/device';
import { cruise, isSurveyKitInitialized } from '~/state/cruise';
import type { RootState } from '~/state/types/root';
import { Select } from '~/widgets/fields/Select';
import { TextInput } from '~/widgets/fields/TextInput';
import { Divider } from '~/widgets/layout/Divider';
import { Body3 } from '~/widgets/typography/Typography';
import { ToolButton } from '../../ToolButton';
import { Heading, SubHeading } from '../layout';
import { SurveyNoticeTest } from './SurveyNoticeTest';

/**
 * Gives undefined while the store has no cruise or no Medallia data, and the screen then falls
 * back to the level OFF.
 */
const storedLogLevel = (state: RootState) => cruise(state)?.medallia?.logLevel;

export const MedalliaTestHooks = () => {
  const dispatch = useDispatch();
  const kit = plugin('surveyKit');
  const isInitialized = useSelector(isSurveyKitInitialized);
  const logLevel = useSelector(storedLogLevel);
  // The platform only picks the first value, which the text field can replace. Any platform other
  // than Android starts with 29147.
  const [formId, setFormId] = useState(devicePlatform() === 'Android' ? '29148' : '29147');

  const showForm = () => {
    // The form's button is shown even without the plugin, so its absence has to be caught here
    // before the call.
    if (!kit) {
      window.alert('medallia not present');
      return logApp('No medallia: ', kit);
    }
    logApp('medallia is present, trying to show form');
    // The outcome arrives later through the two callbacks and goes only to the log.
    kit.showForm(
      formId,
      () => logApp('Form completed'),
      error => logApp('ERROR:', error),
    );
  };

  // The select offers the keys of `logLevels` as values and their contents as titles, so it is the
  // key that gets dispatched. Without the plugin the list of options is empty, and the level reads
  // `unavailable` unless the store holds one.
  return (
    <>
      <Heading>SDK</Heading>
      <Body3>The survey kit's plugin is {kit ? 'present' : 'not present'}.</Body3>
      <Body3>Medallia initialized? {isInitialized ? 'yes' : 'no'}</Body3>
      {kit && (
        <ToolButton onClick={() => dispatch(surveyKitActions.initializeMedallia())}>
          Attempt Initialize Medallia SDK
        </ToolButton>
      )}
      <Divider />
      <Heading>Debugging</Heading>
      <Body3>Log Level: {logLevel ?? kit?.logLevels.OFF ?? 'unavailable'}</Body3>
      <Select
        label="Set Log Level:"
        value={logLevel ?? 'OFF'}
        options={Object.entries(kit?.logLevels ?? {}).map(([value, title]) => ({ value, title }))}
        onChange={event => dispatch(surveyKitActions.setLogLevel(event.target.value))}
      />
      <Divider />
      <Heading>Testing</Heading>
      <SubHeading>Form</SubHeading>
      <TextInput label="Form Id:" value={formId} onChange={event => setFormId(event.target.value)} />
      <ToolButton onClick={showForm}>Show Medallia Form</ToolButton>
      <SubHeading>Notifications</SubHeading>
      <SurveyNoticeTest />
    </>
  );
};
