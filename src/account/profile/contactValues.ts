import { titleOptions } from '~/core/helpers/options';
import type { ContactFormValues, ContactInfo, UserDetails } from '~/state/types/account';

/** The title as the select offers it: "mr" for "Mr.". One that it does not offer stays as it is. */
const offeredTitle = (title?: string) => {
  const code = title?.replace('.', '').toLowerCase();
  return titleOptions().some(({ value }) => value === code) ? code : title;
};

/** The contact form's values. What the contact record lacks is filled in from the guest's account. */
export const contactValues = (
  { title, country, emailAddress, zip, ...contact }: ContactInfo = {},
  details: UserDetails = {},
): ContactFormValues => ({
  ...contact,
  title: offeredTitle(title),
  email: emailAddress || details.userName,
  postalCode: zip || details.postalCode,
  country: (country || details.countryCode || 'us').toLowerCase(),
});
