/*
 * Offers the terms checkbox of a purchase form together with the text that the guest agrees to.
 * The imported list of terms is rendered section by section as children of the shared field, after
 * a note, the brand and a main heading that appears only when the list has entries. The link to
 * the text arrives as an argument of the label function, which places it inside the message.
 */
import { Fragment } from 'react';
import type { FormName } from '~/core/constants/forms';
import { purchaseTerms } from '~/data/purchaseTerms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { Text } from '~/widgets/Text';
import { Body1, Body2 } from '~/widgets/typography/Typography';
import { TermsField } from '../TermsField';
import type { PurchaseValues } from './validation';

const Heading = ({ text }: { text: string }) => (
  <Body1 component="h2" bold margin="0">
    {text}
  </Body1>
);

/**
 * Sections are keyed by their heading and paragraphs by their text, so headings must be unique and
 * at most one section may go without.
 */
const Terms = () =>
  purchaseTerms.map(({ heading, paragraphs }) => (
    <Fragment key={heading ?? ''}>
      {heading && <Heading text={heading} />}
      {paragraphs.map(paragraph => (
        <Body2 key={paragraph} margin="0">
          {paragraph}
        </Body2>
      ))}
    </Fragment>
  ));

/** The checkbox `termsOfUse` of the named form, with the drawer that shows the terms. */
export const TermsOfUseField = ({ form }: { form: FormName }) => (
  <TermsField<PurchaseValues>
    form={form}
    name="termsOfUse"
    label={termsOfUseLink => <Text message={messages.agreeToTOU} values={{ termsOfUseLink }} />}
  >
    <Body2 italic margin="0">
      <Text message={messages.reviewTerms} />
    </Body2>
    <Body1 margin="0">
      <Text message={messages.brand} />
    </Body1>
    {purchaseTerms.length > 0 && <Heading text={formatMessage(messages.termsAndConditions)} />}
    <Terms />
  </TermsField>
);
