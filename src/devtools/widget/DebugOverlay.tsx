/*
 * Shows support the state of the running app: facts about the environment, waiting work, errors,
 * recent actions and the full state, with buttons to copy them and to restart parts of the app.
 * The details follow every change of the store. The state is masked once per render, and the
 * lists, the tree and the copied state draw on that masked version, while the environment report
 * is built from the state itself.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { applicationResume, applicationStart, resetState } from '~/core/actions/app';
import { logout } from '~/core/actions/session';
import { refreshShip } from '~/core/actions/ship';
import { userInfoDetails } from '~/state/account/account';
import type { RootState } from '~/state/types/root';
import { appWaiting } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { DebugPanel } from '~/widgets/layout/DebugPanel';
import { PlainList } from '~/widgets/lists/PlainList';
import { Body2, Body2Bold } from '~/widgets/typography/Typography';
import { CopyToClipboardButton } from '../CopyToClipboardButton';
import { Stack } from '../Stack';
import { ToolButton } from '../ToolButton';
import { TreeViewer } from '../TreeViewer';
import { buildEnvironmentReport, environmentFacts } from './environmentReport';
import { maskState, stateAsText } from './maskState';

/**
 * Longer texts are cut in the state tree only; the copied state keeps them whole.
 */
const MAX_TEXT_LENGTH = 20;

const Content = styled(Stack)({ padding: '1.5rem 1rem', '& li, & p': { color: 'black' } });
const Buttons = styled('div')({ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: '0.5rem' });

/**
 * Copies the data through JSON, so shortening never touches the store; undefined values and
 * functions in objects drop out on the way. The reviver sees every value, however deep: a text of
 * 26 characters becomes its first 20 and an ellipsis, while one of exactly 20 stays as it is.
 */
const withShortTexts = (data: object): object =>
  JSON.parse(JSON.stringify(data), (_name, value) =>
    typeof value === 'string' && value.length > MAX_TEXT_LENGTH
      ? `${value.slice(0, MAX_TEXT_LENGTH)}…`
      : value,
  );

const RestartButtons = () => {
  const dispatch = useDispatch();
  // Handed to the logout action as the email address; undefined when the state holds no user
  // details.
  const userName = useSelector(userInfoDetails)?.userName;
  const buttons: Record<string, readonly UnknownAction[]> = {
    'Reset App': [resetState()],
    'Refresh ship': [refreshShip()],
    'App Start': [applicationStart()],
    'App Resume': [applicationResume()],
    'Reset and App Start': [resetState(), applicationStart()],
    'Logout Remember Me': [logout({ target: '/login', emailAddress: userName })],
  };
  return (
    <Buttons>
      {Object.entries(buttons).map(([label, actions]) => (
        <ToolButton
          key={label}
          kind={BUTTON_KINDS.REMOVE}
          onClick={() => {
            // The order of the array matters: "Reset and App Start" must clear the state before
            // the start action runs, or the reset would wipe what the start had set.
            for (const action of actions) dispatch(action);
          }}
        >
          {label}
        </ToolButton>
      ))}
    </Buttons>
  );
};

/** This component follows the whole state, so it is mounted only while the panel is open. */
const DebugDetails = () => {
  // The selector wraps the state in a new object on each call, so the default comparison by
  // reference would report a change every time. The second function compares the state inside
  // instead.
  const { state } = useSelector(
    (state: RootState) => ({ state }),
    (before, after) => before.state === after.state,
  );
  const masked = maskState(state);
  // Platform is left out of the list on screen, but the copied report still has it.
  const { Platform: _platform, ...facts } = environmentFacts(state);
  const lists = {
    'Waiting for': appWaiting(masked) ?? [],
    Errors: masked.debug.errorLog,
    'Last 100 actions': masked.debug.actionLog,
  };

  return (
    <Content>
      <PlainList>
        {Object.entries(facts).map(([name, value]) => (
          <Body2 key={name} component="li">
            {name}: {value}
          </Body2>
        ))}
      </PlainList>
      <CopyToClipboardButton text={buildEnvironmentReport(state)} />
      {Object.entries(lists).map(([label, list]) => (
        <div key={label}>
          <Body2Bold>{label}:</Body2Bold>
          <TreeViewer label={label} data={list} />
        </div>
      ))}
      <Body2Bold>Full State:</Body2Bold>
      <CopyToClipboardButton text={stateAsText(masked)} confirmation="Copied app state to clipboard" />
      <TreeViewer label="Full State" data={withShortTexts(masked)} isOpen />
      <RestartButtons />
    </Content>
  );
};

export const DebugOverlay = () => (
  <DebugPanel>
    <DebugDetails />
  </DebugPanel>
);
