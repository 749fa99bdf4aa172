/*
 * Triggers test events, errors and crashes, to see whether they reach the analytics and crash
 * services. The exception buttons dispatch actions, so those errors arise elsewhere in the app;
 * the other buttons call the push plugin or the web SDK directly. The last two need the plugin and
 * are absent without it.
 */
import { useDispatch } from 'react-redux';
import { TEST_ERROR_LOCATIONS, testActions } from '~/core/actions/debug';
import { reportFromBrowser } from '~/core/analytics/webAnalytics';
import { MASK, maskSecrets } from '~/core/mask';
import { plugin } from '~/core/phone/device';
import { settings } from '~/settings';
import { Divider } from '~/widgets/layout/Divider';
import { ToolButton } from '../ToolButton';
import { TreeViewer } from '../TreeViewer';
import { Heading, SubHeading, WrappingRow } from './layout';

/**
 * Built once, so each click dispatches the same action object. The labels double as React keys and
 * must differ from each other.
 */
const EXCEPTION_TRIGGERS = [
  ...Object.values(TEST_ERROR_LOCATIONS).map(label => ({ label, action: testActions.createUiError(label) })),
  { label: 'REDUCER', action: testActions.createReducerError() },
  { label: 'EPIC', action: testActions.createEpicError() },
];

/** A build without web analytics has an empty setting, which is no JSON. */
const maskedConfig = (): object => {
  try {
    const config = JSON.parse(settings.ANALYTICS_WEB_CONFIG);
    // The key is masked here by name, before `maskSecrets` sees the rest. A config without a key
    // gets no `apiKey` field, as spreading a falsy value adds nothing.
    return maskSecrets({ ...config, ...(config.apiKey && { apiKey: MASK }) });
  } catch {
    // A setting of `null` ends here too, since reading `apiKey` from it throws.
    return {};
  }
};

/** The event goes straight to the service, without the checks and additions of the app's own events. */
const logTestEvent = () => {
  const push = plugin('push');
  // With the plugin the event takes the native way, otherwise the browser's; never both.
  if (push) push.logEvent('test_hook_event', { type: 'test_type', item_id: 'test_id' });
  else
    reportFromBrowser(sdk => sdk.logEvent('FB-Web test_hook_event_web', { type: 'test_type', id: 'testId' }));
};

export const FirebaseTestHooks = () => {
  const dispatch = useDispatch();
  const push = plugin('push');

  const forceCrash = () => {
    // Comes first, as nothing after the crash is sure to run.
    push?.logCrashMessage('Sending test crash!');
    push?.sendTestCrash();
  };

  return (
    <>
      <Heading>Firebase Web SDK {window.webAnalytics?.version}</Heading>
      <TreeViewer label="config" showsLabel data={maskedConfig()} />
      <ToolButton onClick={logTestEvent}>LOG ANALYTICS TEST EVENT</ToolButton>
      <SubHeading>Exception Triggers</SubHeading>
      <WrappingRow>
        {EXCEPTION_TRIGGERS.map(({ label, action }) => (
          <ToolButton key={label} onClick={() => dispatch(action)}>
            {label}
          </ToolButton>
        ))}
      </WrappingRow>
      {push && (
        <>
          <Divider />
          <ToolButton onClick={() => push.logError('testError')}>LOG FIREBASE TEST ERROR</ToolButton>
          <ToolButton onClick={forceCrash}>FORCE CRASH</ToolButton>
        </>
      )}
    </>
  );
};
