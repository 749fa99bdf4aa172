/*
 * Renders the form for one kind of travel document, as described by a `DocumentEntry`. `fieldsOf`
 * decides which fields the kind needs and `FIELDS` supplies the component for each. The same
 * `demands` go into the choice of fields, the initial values and the validation, so that these
 * agree on what is required. On submit, the values become a payload that is dispatched together
 * with the guest's index, the earlier values and the guest from whom the form was filled. The
 * exported screen only chooses the frame around the form.
 */
import { type ComponentType, type ReactNode, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setTravelDocument } from '~/core/actions/checkin';
import { clearFormField } from '~/core/actions/forms';
import type { FormName } from '~/core/constants/forms';
import { getCountryName } from '~/core/helpers/countries';
import { placeholder } from '~/core/helpers/options';
import { provinceOptions } from '~/core/helpers/provinces';
import { cleanCode } from '~/core/helpers/typedText';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { olciCheckin, olciCheckinGuests, olciIsPlaceOfBirthRequired } from '~/state/checkin/checkin';
import type { RootState } from '~/state/types/root';
import { DateField } from '~/widgets/fields/DateField';
import { SelectField } from '~/widgets/fields/SelectField';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { useFormValues, useIsFormValid } from '~/widgets/forms/formState';
import { useEarlierValues } from '~/widgets/forms/useEarlierValues';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { passengerAt } from '../data/selectors';
import { LAST_INPUT_DAY } from '../days';
import { COUNTRY_OPTIONS, fieldPropsFor } from '../fieldProps';
import { CheckinStepLayout, nextStepAction } from '../shell/CheckinPageLayout';
import { CheckinFormPadding, CheckinPlainPage, PinnedSubmitButton } from '../shell/CheckinPlainPage';
import { CheckinStepsLabel } from '../shell/headings';
import { useRouteGuest } from '../shell/useRouteGuest';
import { WhenLoaded } from '../shell/WhenLoaded';
import { COUNTRY_CODE_CA } from './codes';
import { type DocumentEntry, findGuestTravelDocument } from './kinds';
import { VisaFields } from './VisaFields';
import { validateTravelDocument } from './validation';
import {
  type DocumentField,
  type DocumentValues,
  fieldsOf,
  toDocumentValues,
  toTravelDocumentPayload,
} from './values';

const { requiredField } = fieldPropsFor<DocumentValues>();

interface EntryProps {
  entry: DocumentEntry;
}

/**
 * A new country clears the state field, because the choices there depend on the country. Otherwise
 * a Canadian province could stay selected after a change to another country.
 */
const IssueCountryField = ({ entry: { form, issueCountries } }: EntryProps) => {
  const dispatch = useDispatch();
  // A kind with its own list of countries offers only those, after a placeholder. A code without a
  // known name is shown as the code itself. Without such a list, the field falls back to
  // `COUNTRY_OPTIONS`.
  const options = issueCountries && [
    placeholder(formatMessage(messages.country)),
    ...issueCountries.map(value => ({ value, label: getCountryName(value) ?? value })),
  ];
  return (
    <SelectField
      {...requiredField('issueCountryCode', messages.issueCountryCode)}
      options={options ?? COUNTRY_OPTIONS}
      onChange={() => dispatch(clearFormField(form, 'docStateCode'))}
    />
  );
};

const StateField = ({ entry }: EntryProps) => {
  // Read from the live form values, so label and options follow each change of the country.
  const country = useFormValues<DocumentValues>(entry.form).issueCountryCode;
  const label = country === COUNTRY_CODE_CA ? messages.docProvinceCode : messages.docStateCode;
  return <SelectField {...requiredField('docStateCode', label)} options={provinceOptions(country)} />;
};

/**
 * Shared by the number and its confirmation, so that both are cleaned in the same way and equal
 * entries do not end up different.
 */
const NUMBER_INPUT = { autoComplete: 'off', autoCapitalize: 'characters', clean: cleanCode };

/**
 * The `Record` type demands a component for each `DocumentField`, so a new field name does not
 * compile until it is added here. The components are created once, outside of any render. If they
 * were created anew during a render, React would remount the inputs and they would lose the focus.
 */
const FIELDS: Record<DocumentField, ComponentType<EntryProps>> = {
  issueCountryCode: IssueCountryField,
  docStateCode: StateField,
  documentNumber: () => (
    <TextField {...requiredField('documentNumber', messages.documentNumber)} {...NUMBER_INPUT} />
  ),
  confirmDocumentNumber: () => (
    <TextField
      {...requiredField('confirmDocumentNumber', messages.confirmDocumentNumber)}
      {...NUMBER_INPUT}
    />
  ),
  issueDate: () => (
    <DateField {...requiredField('issueDate', messages.issueDateLabel)} max={LAST_INPUT_DAY} />
  ),
  expirationDate: () => (
    <DateField {...requiredField('expirationDate', messages.expirationDateLabel)} max={LAST_INPUT_DAY} />
  ),
  birthCountryCode: () => (
    <SelectField
      {...requiredField('birthCountryCode', messages.birthCountryCode)}
      options={COUNTRY_OPTIONS}
    />
  ),
  placeOfBirth: () => <TextField {...requiredField('placeOfBirth', messages.placeOfBirth)} />,
};

/**
 * A family without an entry shows no introduction.
 */
const INTROS: Partial<Record<DocumentEntry['family'], Message>> = {
  passport: messages.passportExpirationWarning,
  birthCertificate: messages.verifyBirthCertificateSubText,
};

const DocumentForm = ({ entry, children }: EntryProps & { children?: ReactNode }) => {
  const dispatch = useDispatch();
  const { guestIndex, guest } = useRouteGuest();
  // Keeps the guest of the first render, even if the store gets a newer one while the user types.
  // The submit thus tells on which data the form was based. For the same reason the form should
  // mount only after the document has loaded, since a guest that arrives later is not picked up
  // here.
  const [filledFrom] = useState(guest);
  // Looked up by document type as well as guest, so a stored document of another kind does not
  // fill this form.
  const stored = findGuestTravelDocument(useSelector(olciCheckinGuests), entry.documentType, guestIndex);
  // The place of birth is stored with the passenger and not with the travel document, so it is
  // read separately.
  const placeOfBirth = useSelector((state: RootState) => passengerAt(state, guestIndex)?.placeOfBirth);
  // What the voyage asks of a document, apart from its kind: whether a place of birth is needed,
  // and the day of disembarkation.
  const demands = {
    isPlaceOfBirthRequired: useSelector(olciIsPlaceOfBirthRequired),
    disembarkDate: useSelector(olciCheckin).disembarkDate,
  };
  const earlierValues = useEarlierValues<DocumentValues>(entry.form);
  const intro = INTROS[entry.family];
  const toPayload = (values: DocumentValues) => toTravelDocumentPayload(entry, values);

  return (
    <Form<DocumentValues>
      form={entry.form}
      initialValues={toDocumentValues(entry, demands, stored, placeOfBirth)}
      validate={values => validateTravelDocument(entry.family, values, demands)}
      isSubmittingAction={setTravelDocument}
      onSubmit={values => {
        // Earlier values go through the same conversion as the current ones, so the action carries
        // both in one format and they can be compared directly.
        const earlier = earlierValues(values).map(toPayload);
        dispatch(setTravelDocument(guestIndex, toPayload(values), earlier, filledFrom));
      }}
    >
      {intro && (
        <Body2 margin="0 0 0.5rem">
          <Text message={intro} />
        </Body2>
      )}
      {fieldsOf(entry, demands).map(name => {
        // The capital letter is needed: JSX takes a lowercase name for an HTML element.
        const EntryField = FIELDS[name];
        return <EntryField key={name} entry={entry} />;
      })}
      <VisaFields />
      {children}
    </Form>
  );
};

/**
 * A component of its own, so that the validity hook runs here and the screen need not follow the
 * form's state. `aria-disabled` only announces the state: unlike `disabled`, it leaves the button
 * focusable and does not itself stop a press. It is passed to `DocumentForm` as a child because a
 * submit button has to stand inside its form.
 */
const NextButton = ({ form }: { form: FormName }) => (
  <PinnedSubmitButton aria-disabled={!useIsFormValid(form)}>
    <Text message={messages.nextFlightDetails} />
  </PinnedSubmitButton>
);

/** The form for one kind of travel document. Only the passport's form has check-in's app bar. */
export const DocumentEntryScreen = ({ entry }: EntryProps) =>
  entry.family === 'passport' ? (
    <CheckinStepLayout
      current={3}
      title={entry.heading}
      action={nextStepAction(entry.form, messages.verifyFlightDetails)}
    >
      <DocumentForm entry={entry} />
    </CheckinStepLayout>
  ) : (
    <CheckinPlainPage>
      <ContentWidth>
        <CheckinFormPadding>
          <CheckinStepsLabel current={3} title={entry.heading} />
          <WhenLoaded>
            <DocumentForm entry={entry}>
              <NextButton form={entry.form} />
            </DocumentForm>
          </WhenLoaded>
        </CheckinFormPadding>
      </ContentWidth>
    </CheckinPlainPage>
  );
