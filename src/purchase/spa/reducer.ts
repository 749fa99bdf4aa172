import { createReducer } from '@reduxjs/toolkit';
import { populateSpas, spaActions } from '~/core/actions/spa';
import { asText } from '~/core/helpers/contentRecords';
import { parseIsoUtc } from '~/core/helpers/dates';
import { textOf } from '~/core/helpers/shape';
import type {
  OfferedSpaCategory,
  OfferedSpaTreatment,
  SpaService,
  SpaState,
  SpaTreatment,
} from '~/state/types/spa';
import { durationOf } from './fields';
import { readSpaDocument } from './spaDocument';

/** The API has no pictures, so a category keeps the stored one, and its treatments until they are loaded. */
const mergeCategory = (offered: OfferedSpaCategory, stored: readonly SpaService[]): SpaService => {
  const serviceGroup = String(offered.categoryId);
  const known = stored.find(service => service.serviceGroup === serviceGroup);
  return {
    title: asText(offered.categoryName) ?? '',
    serviceGroup,
    serviceImageUrl: known?.serviceImageUrl ?? null,
    serviceImageAltText: known?.serviceImageAltText ?? null,
    treatments: known?.treatments ?? [],
  };
};

const mergeTreatment = (offered: OfferedSpaTreatment, stored: readonly SpaTreatment[]): SpaTreatment => {
  const id = String(offered.treatmentId);
  const known = stored.find(treatment => treatment.id === id);
  return {
    id,
    name: asText(offered.name) ?? '',
    description: [asText(offered.description) ?? ''],
    duration: durationOf(offered.guestDuration),
    price: textOf(offered.lowestPriceAvailable),
    shipCodeSF: textOf(offered.shipCode),
    contractTerms: asText(offered.contractTerms),
    howToBook: known?.howToBook ?? null,
    treatmentImageUrl: known?.treatmentImageUrl ?? null,
    treatmentImageAltText: known?.treatmentImageAltText ?? null,
  };
};

const initialState: SpaState = { services: [], selectedAvailability: {} };

export const spaReducer = createReducer(initialState, builder =>
  builder
    .addCase(populateSpas, (state, { spaData }): SpaState => {
      const content = readSpaDocument(spaData);
      return content ? { ...state, ...content } : state;
    })
    .addCase(
      spaActions.getPreCruiseSpaCategoriesSuccess,
      (state, { payload }): SpaState => ({
        ...state,
        services: payload.map(offered => mergeCategory(offered, state.services)),
      }),
    )
    .addCase(spaActions.getPreCruiseSpaTreatmentsSuccess, (state, { payload, meta }) => {
      const service: SpaService | undefined = state.services.find(
        ({ serviceGroup }) => serviceGroup === meta,
      );
      if (!service) return;
      service.treatments = payload.map(offered => mergeTreatment(offered, service.treatments));
      delete state.hasLoadFailed;
      if (payload.length > 0) state.isBookable = true;
    })
    .addCase(spaActions.getPreCruiseSpaTreatmentsFailure, state => {
      state.isBookable = false;
      state.hasLoadFailed = true;
    })
    .addCase(spaActions.getPreCruiseSpaTreatmentAvailabilitySuccess, (state, { payload }): SpaState => {
      // The picker and the purchase read the date in UTC, so the phone's zone must not decide the day.
      const byDate = payload.flatMap(day => {
        const date = parseIsoUtc(asText(day.date) ?? '').toISODate();
        return date ? [[date, day] as const] : [];
      });
      return {
        ...state,
        selectedAvailability: { ...state.selectedAvailability, ...Object.fromEntries(byDate) },
      };
    })
    .addCase(spaActions.clearTreatmentAvailability, state => {
      state.selectedAvailability = {};
    }),
);
