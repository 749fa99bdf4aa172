/*
 * Keeps the start of the day and the clock setting up to date, both when the app starts and when
 * it resumes.
 */
import { ofType } from 'redux-observable';
import { map, switchMap, throttleTime, timer } from 'rxjs';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { updateDayStart, updateTimeSetting } from '~/core/actions/device';
import { TIME_CONSTANTS } from '~/core/constants/time';
import type { AppEpic } from '~/core/epics/types';
import { isInsideBridge } from '~/core/phone/device';

const HALF_A_DAY_MS = 12 * TIME_CONSTANTS.ONE_HOUR_MS;

/**
 * The timer fires at once and then every 12 hours. A second start replaces the running timer, so
 * two never tick side by side.
 */
const updateDayStartEpic: AppEpic = action$ =>
  action$.pipe(
    ofType(applicationStart.type),
    switchMap(() => timer(0, HALF_A_DAY_MS)),
    map(() => updateDayStart()),
  );

/**
 * The first resume passes at once, and further ones within 15 minutes of it are dropped.
 */
const updateDayStartResumeEpic: AppEpic = action$ =>
  action$.pipe(
    ofType(applicationResume.type),
    throttleTime(TIME_CONSTANTS.FIFTEEN_MINUTES_MS),
    map(() => updateDayStart()),
  );

/** Reads the phone's 24-hour clock setting, which the app follows. */
const checkTimeSettingEpic: AppEpic = (action$, _state$, { getTwentyFourHourSetting }) =>
  action$.pipe(
    ofType(applicationStart.type, applicationResume.type),
    switchMap(() => (isInsideBridge() ? getTwentyFourHourSetting() : [])),
    map(is24Hour => updateTimeSetting(is24Hour)),
  );

export const deviceEpics: readonly AppEpic[] = [
  updateDayStartEpic,
  updateDayStartResumeEpic,
  checkTimeSettingEpic,
];
