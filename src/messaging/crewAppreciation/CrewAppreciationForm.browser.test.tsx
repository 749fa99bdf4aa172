import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { crewAppreciationSubmitActions } from '~/core/actions/crewAppreciation';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import { CrewAppreciationForm } from './CrewAppreciationForm';

const { rereadSelection } = crewAppreciationModalActions;

test('what is finalized right after unlocking the phone waits until the server has said whether a choice was made', () => {
  vi.useFakeTimers();
  const { actions, dispatch } = showInApp(<CrewAppreciationForm />, { path: '/crewAppreciation' });
  const click = (element: HTMLElement | SVGElement) => flushSync(() => (element as HTMLElement).click());
  const pass = (ms: number) => flushSync(() => vi.advanceTimersByTime(ms));
  const sent = () => actions.filter(crewAppreciationSubmitActions.submitContribution.match);

  dispatch(startWaitingFor(rereadSelection.type));
  click(page.getByRole('radio', { name: /Adjust Out/ }).element());
  click(page.getByRole('button', { name: 'Finalize Selection' }).element());
  pass(5000);
  expect(sent()).toEqual([]);
  dispatch(doneWaitingFor(rereadSelection.type));
  pass(500);
  expect(sent()).toHaveLength(1);
});
