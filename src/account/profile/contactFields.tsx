/*
 * Describes the fields of the guest's own contact record and of an emergency contact, for
 * EditableFieldList to show or to edit. Small builders make the fields that both lists share, and
 * the view bits decide which entries appear in which mode. Several facts therefore exist twice:
 * once as a combined entry for reading, such as the full name, and once as separate entries for
 * the form. The names of the editable entries are the keys of the form's values, so they must
 * match what the save reads.
 */
import { countryOptions, getCountryName } from '~/core/helpers/countries';
import { GENDER_OPTIONS, titleOptions } from '~/core/helpers/options';
import { formatPhoneNumber } from '~/core/helpers/phoneNumbers';
import { joinTexts, plainName, titleCase } from '~/core/helpers/text';
import { cleanText } from '~/core/helpers/typedText';
import { messages } from '~/messages/messages';
import type { ContactInfo, UserDetails } from '~/state/types/account';
import { styled } from '~/theme/styled';
import { contactValues } from './contactValues';
import type { FieldDescriptor } from './EditableFieldList';
import { FIELD_VIEW_DISPLAY as DISPLAY, FIELD_VIEW_EDIT as EDIT } from './fieldViews';

/**
 * The two bits 1 and 2 combine to 3, so the field passes the filter of either mode.
 */
const BOTH = DISPLAY | EDIT;

/**
 * With pre-line, the newlines in the joined address show as line breaks; by default they would
 * collapse into spaces.
 */
const AddressLines = styled('span')({ display: 'block', whiteSpace: 'pre-line' });

/**
 * The form gets one entry for each part, and reading gets a single block such as '1 Pier', 'Apt 4'
 * and 'Seattle, WA, 98101' on three lines. The record's zip takes the form's name postalCode here.
 * The optional lastLine lets a caller put the country below the rest.
 */
const addressFields = (contact: ContactInfo, lastLine?: string): FieldDescriptor[] => {
  const { addressLine1, addressLine2, city, state, zip } = contact;
  const lines = joinTexts('\n', addressLine1, addressLine2, joinTexts(', ', city, state, zip), lastLine);
  return [
    { name: 'addressLine1', label: messages.addressLine1, content: addressLine1, view: EDIT },
    { name: 'addressLine2', label: messages.addressLine2, content: addressLine2, view: EDIT },
    { name: 'city', label: messages.city, content: city, view: EDIT },
    { name: 'state', label: messages.state, content: state, view: EDIT },
    { name: 'postalCode', label: messages.zip, content: zip, view: EDIT },
    {
      name: 'address',
      label: messages.address,
      displayName: <AddressLines>{lines}</AddressLines>,
      view: DISPLAY,
    },
  ];
};

/** Some records hold capitals only. A name with small letters too is shown as it was written: "McDonald". */
const shownName = (name = '') =>
  [name.toUpperCase(), name.toLowerCase()].includes(name) ? titleCase(name) : name;

/**
 * Holds the names as stored, so a record in capitals is edited as 'ANN' although the combined name
 * reads 'Ann'.
 */
const nameFields = ({ firstName, lastName }: ContactInfo): FieldDescriptor[] => [
  { name: 'firstName', label: messages.fName, content: firstName, view: EDIT },
  { name: 'lastName', label: messages.lName, content: lastName, view: EDIT },
];

const emailField = (content?: string): FieldDescriptor => ({
  name: 'email',
  label: messages.email,
  content,
  view: BOTH,
  inputMode: 'email',
  clean: email => cleanText(email).toLowerCase(),
});

/**
 * The form starts with the stored number, and the formatted one is used for reading only.
 */
const phoneField = (content?: string): FieldDescriptor => ({
  name: 'phoneNumber',
  label: messages.phoneNumber,
  content,
  displayName: formatPhoneNumber(content ?? ''),
  view: BOTH,
  inputMode: 'tel',
});

/**
 * A stored 'CA' becomes 'ca', the letter case that contactValues uses too. A missing code stays
 * undefined here, and editValues turns it into ''.
 */
const countryField = (code: string | undefined, view: number): FieldDescriptor => ({
  name: 'country',
  label: messages.country,
  content: code?.toLowerCase(),
  options: countryOptions(),
  view,
});

/** Which of the guest's own details a phone may fill in. An emergency contact is somebody else. */
const AUTO_COMPLETE: Readonly<Record<string, string>> = {
  firstName: 'given-name',
  lastName: 'family-name',
  title: 'honorific-prefix',
  gender: 'sex',
  email: 'email',
  phoneNumber: 'tel',
  addressLine1: 'address-line1',
  addressLine2: 'address-line2',
  city: 'address-level2',
  state: 'address-level1',
  postalCode: 'postal-code',
  country: 'country',
};

/**
 * The reading view shows what the contact record holds, while the form may start with more. A
 * country that is missing from the record is 'us' or the account's country in the form, but its
 * displayName is '', which is not nullish and so keeps that guess out of the reading view.
 * Likewise, the address block uses only the record's own zip. A gender that is not among the
 * options has no displayName and shows as stored.
 */
export const contactFields = (contact: ContactInfo = {}, details: UserDetails = {}): FieldDescriptor[] => {
  const { firstName, lastName, title, gender, country } = contact;
  // Fills gaps from the account and matches the title to the select: 'Mrs.' is read as it is but
  // edited as 'mrs'.
  const values = contactValues(contact, details);
  return [
    {
      name: 'name',
      label: messages.name,
      content: plainName({ firstName: shownName(firstName), lastName: shownName(lastName) }),
      view: DISPLAY,
    },
    ...nameFields(contact),
    {
      name: 'title',
      label: messages.title,
      content: values.title,
      displayName: title,
      options: titleOptions(),
      view: BOTH,
    },
    {
      name: 'gender',
      label: messages.gender,
      content: gender,
      displayName: gender && GENDER_OPTIONS.find(({ value }) => value === gender)?.label,
      options: GENDER_OPTIONS,
      view: BOTH,
    },
    emailField(values.email),
    phoneField(contact.phoneNumber),
    ...addressFields(contact).map(field =>
      field.name === 'postalCode' ? { ...field, content: values.postalCode } : field,
    ),
    {
      ...countryField(values.country, BOTH),
      displayName: getCountryName(country ?? '') ?? '',
    },
  ].map(field => ({ ...field, autoComplete: AUTO_COMPLETE[field.name] }));
};

/**
 * These fields carry no autoComplete, unlike the guest's own. The country can be edited as a
 * select, but for reading it is only the last line of the address, as the stored text.
 */
export const emergencyContactFields = (
  contact: ContactInfo & { relationship?: string },
): FieldDescriptor[] => [
  {
    name: 'contactName',
    label: messages.contactName,
    content: plainName(contact),
    view: DISPLAY,
  },
  ...nameFields(contact),
  { name: 'relationship', label: messages.relationship, content: contact.relationship, view: BOTH },
  ...addressFields(contact, contact.country),
  countryField(contact.country, EDIT),
  phoneField(contact.phoneNumber),
  emailField(contact.emailAddress),
];
