/*
 * Keeps the spa state, which is filled from two sources. The content document replaces the
 * services and header fields, while replies from the API before sailing go under `offer`, so
 * neither overwrites the other. Treatments are stored per category under the action's `meta`, and
 * availability per day under its ISO date.
 */
import { createReducer } from '@reduxjs/toolkit';
import { populateSpas, spaActions } from '~/core/actions/spa';
import { asText } from '~/core/helpers/contentRecords';
import { parseIsoUtc } from '~/core/helpers/dates';
import { textOf } from '~/core/helpers/shape';
import type { OfferedSpaCategory, OfferedSpaTreatment, SpaState, SpaTreatment } from '~/state/types/spa';
import { durationOf } from './fields';
import { readSpaDocument } from './spaDocument';

const toCategory = ({ categoryId, categoryName }: OfferedSpaCategory) => ({
  title: asText(categoryName) ?? '',
  serviceGroup: String(categoryId),
});

/**
 * Gives an offered treatment the same shape as one from the content document, so screens can read
 * either. Ids become strings here, so a numeric 2 matches the "2" in a route.
 */
const toTreatment = (offered: OfferedSpaTreatment): SpaTreatment => ({
  id: String(offered.treatmentId),
  name: asText(offered.name) ?? '',
  description: [asText(offered.description) ?? ''],
  duration: durationOf(offered.guestDuration),
  price: textOf(offered.lowestPriceAvailable),
  shipCodeSF: textOf(offered.shipCode),
  contractTerms: asText(offered.contractTerms) ?? '',
});

const initialState: SpaState = { services: [], selectedAvailability: {} };

/**
 * A successful treatments load drops `hasLoadFailed` by leaving it out of the copied state. It
 * sets `isBookable` only if the payload has entries: an empty reply leaves the flag as it was,
 * since other categories may have treatments.
 */
export const spaReducer = createReducer(initialState, builder =>
  builder
    .addCase(populateSpas, (state, { spaData }): SpaState => {
      const content = readSpaDocument(spaData);
      // An incomplete document changes nothing, so the content stored earlier stays on the screen.
      return content ? { ...state, ...content } : state;
    })
    .addCase(
      spaActions.getPreCruiseSpaCategoriesSuccess,
      (state, { payload }): SpaState => ({
        ...state,
        offer: { ...state.offer, categories: payload.map(toCategory) },
      }),
    )
    .addCase(
      spaActions.getPreCruiseSpaTreatmentsSuccess,
      ({ hasLoadFailed: _hasLoadFailed, ...state }, { payload, meta }): SpaState => ({
        ...state,
        offer: {
          ...state.offer,
          treatments: { ...state.offer?.treatments, [meta]: payload.map(toTreatment) },
        },
        ...(payload.length > 0 && { isBookable: true }),
      }),
    )
    .addCase(spaActions.getPreCruiseSpaTreatmentsFailure, state => {
      state.isBookable = false;
      state.hasLoadFailed = true;
    })
    .addCase(spaActions.getPreCruiseSpaTreatmentAvailabilitySuccess, (state, { payload }): SpaState => {
      // The picker and the purchase read the date in UTC, so the phone's zone must not decide the day.
      const byDate = payload.flatMap(day => {
        const date = parseIsoUtc(asText(day.date) ?? '').toISODate();
        // A day whose date cannot be parsed is dropped, as it would have no key.
        return date ? [[date, day] as const] : [];
      });
      // Days from earlier replies stay. A date that comes again takes the newer entry.
      return {
        ...state,
        selectedAvailability: { ...state.selectedAvailability, ...Object.fromEntries(byDate) },
      };
    })
    .addCase(spaActions.clearTreatmentAvailability, state => {
      state.selectedAvailability = {};
    }),
);
