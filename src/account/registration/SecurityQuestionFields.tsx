/*
 * Renders two rows of a question select and a masked answer. Each row reads the other row's choice
 * from the form in the store and drops that question from its own options, so a choice in one
 * select at once narrows the other.
 */
import { useSelector } from 'react-redux';
import type { RegistrationValues } from '~/core/actions/registration';
import { FORM_NAMES } from '~/core/constants/forms';
import { placeholder } from '~/core/helpers/options';
import { cleanText } from '~/core/helpers/typedText';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { secretQuestionOptions } from '~/state/account/accountForms';
import { PasswordInput } from '~/widgets/fields/PasswordInput';
import { SelectField } from '~/widgets/fields/SelectField';
import { useFormValues } from '~/widgets/forms/formState';
import { FormGrid } from '~/widgets/layout/FormGrid';

/**
 * Each row names the field of the other one, so the two entries have to mirror each other.
 */
const ROWS = [
  { question: 'secretQuestionCode', answer: 'secretAnswer', otherQuestion: 'secretQuestion2Code' },
  { question: 'secretQuestion2Code', answer: 'secretAnswer2', otherQuestion: 'secretQuestionCode' },
] as const;

/** The two security questions with their answers. The same question cannot be chosen twice. */
export const SecurityQuestionFields = () => {
  const questions = useSelector(secretQuestionOptions);
  const values = useFormValues<RegistrationValues>(FORM_NAMES.REGISTRATION);

  // With '1' chosen in the first row, the second offers '2' but not '1'. Both sides are compared
  // as strings, so a numeric id still matches the text held by the form. While the other row is
  // unset, its side becomes 'undefined', which matches no ordinary id, and the full list remains.
  return ROWS.map(({ question, answer, otherQuestion }, index) => (
    <FormGrid key={question}>
      <SelectField<RegistrationValues>
        name={question}
        label={formatMessage(messages.securityQuestion, { number: index + 1 })}
        options={[
          { ...placeholder(formatMessage(messages.selectSecurityQuestion)), hidden: true },
          ...questions.filter(({ value }) => String(value) !== String(values[otherQuestion])),
        ]}
      />
      <PasswordInput<RegistrationValues>
        name={answer}
        label={formatMessage(messages.securityAnswer, { number: index + 1 })}
        autoComplete="off"
        clean={cleanText}
        showMaskToggle
      />
    </FormGrid>
  ));
};
