/*
 * Shows the question at the store's current index and sends the answer together with that
 * question's code. The screen keeps no position of its own: after a refusal, `sendSecurityAnswer`
 * moves the index and clears the field, and the next question arrives through the selectors.
 */
import { useDispatch, useSelector } from 'react-redux';
import { sendAnswer } from '~/core/actions/passwordReset';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { Redirect } from '~/frame/routes/Redirect';
import { messages } from '~/messages/messages';
import { currentQuestion, userEmail, userSecurityQuestions } from '~/state/account/accountForms';
import { ignoreEmptyBlur } from '~/widgets/fields/ignoreEmptyBlur';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { requireFields } from '~/widgets/forms/requireFields';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { FormPage } from '../FormPage';
import { ResetButtons } from './ResetButtons';

interface AnswerValues {
  answer: string;
}

const validate = requireFields<AnswerValues>({ answer: messages.required });

/** Asks one of the account's security questions. After a wrong answer it asks the next one. */
export const SecurityQuestionScreen = () => {
  const dispatch = useDispatch();
  const email = useSelector(userEmail) ?? '';
  // Without an index in the store, -1 finds no question, because an array has no element there.
  const index = useSelector(currentQuestion) ?? -1;
  // Undefined when there is no list, when the list is empty, or when the index lies outside it.
  const question = useSelector(userSecurityQuestions)?.[index];
  usePageTitle(messages.securityQuestions, messages.forgotPassword);

  // The questions come with the reply to the chosen reset option, so a guest who opens this path
  // without them has to start again at the first step.
  if (!question) return <Redirect to="/forgotPassword/email" />;
  return (
    <FormPage title={messages.answerSecurityQuestions} subtitle={messages.answerFollowingSecurityQuestions}>
      <Form<AnswerValues>
        form={FORM_NAMES.SECURITY_QUESTIONS}
        isSubmittingAction={WAITING_KEYS.SEND_SECURITY_ANSWER}
        validate={validate}
        onSubmit={({ answer }) => dispatch(sendAnswer(answer, question.code, email))}
      >
        <TextField<AnswerValues>
          name="answer"
          label={question.description}
          autoComplete="off"
          autoCapitalize="none"
          autoFocus
          onBlur={ignoreEmptyBlur}
        />
        <ResetButtons />
      </Form>
    </FormPage>
  );
};
