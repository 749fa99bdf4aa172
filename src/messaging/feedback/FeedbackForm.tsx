/*
 * Shows the feedback page, checks what was typed and sends it. On submit the typed values are
 * merged with defaults and, if known, the sender; `findFeedbackErrors` then decides whether
 * messages appear in the summary or the feedback is dispatched. A known sender also removes the
 * optional fields for name and suite. The hint above the form depends on whether the guest is
 * signed in.
 */
import { useId, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { feedbackSubmit } from '~/core/actions/feedback';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { unlessPlaceholder } from '~/messages/unlessPlaceholder';
import { userIsAuthenticated } from '~/state/account/session';
import { styled } from '~/theme/styled';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { Fieldset } from '~/widgets/fields/Fieldset';
import { formField } from '~/widgets/fields/formField';
import { TextArea } from '~/widgets/fields/TextArea';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { FormErrorSummary } from '~/widgets/forms/FormErrorSummary';
import { InfoPage } from '~/widgets/page/InfoPage';
import { keepFocusNearby } from '~/widgets/page/keepFocusNearby';
import { PaddingBox } from '~/widgets/page/PaddingBox';
import { Text } from '~/widgets/Text';
import { Body2, Body3, H4 } from '~/widgets/typography/Typography';
import { type FeedbackValues, feedbackSender, findFeedbackErrors } from './feedbackValues';

const MAX_LENGTH = 10_000;
const INITIAL_VALUES = { contactUser: true };

const Area = styled(TextArea)({ margin: '1rem 0', borderRadius: '4px' });

/**
 * Created once outside the components, so React sees the same component type in each render.
 * Created inside `FeedbackForm`, it would be mounted anew each time and the text area would lose
 * its focus. The `aria-label` names the field, which has no visible label here.
 */
const FeedbackField = formField<object>(({ input }) => (
  <Area
    {...input}
    maxLength={MAX_LENGTH}
    resizable="vertical"
    aria-label={formatMessage(messages.feedbackText)}
  />
));

const labelled = (message: Message | undefined) => ({
  label: formatMessage(message),
  placeholder: formatMessage(message),
});

/**
 * The heading's generated id gives the group its accessible name.
 */
const SenderFields = () => {
  const headingId = useId();
  return (
    <Fieldset aria-labelledby={headingId}>
      <H4 component="h2" id={headingId}>
        <Text message={messages.optional} />
      </H4>
      <TextField<FeedbackValues> name="name" {...labelled(messages.name)} />
      <TextField<FeedbackValues> name="suite" {...labelled(messages.stateroom)} />
    </Fieldset>
  );
};

/** The form's values outlive it, because a change of network may replace it for a while. */
export const FeedbackForm = () => {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(userIsAuthenticated);
  const sender = useSelector(feedbackSender);
  const [errors, setErrors] = useState<readonly Message[]>([]);
  // When `unlessPlaceholder` returns nothing, the whole paragraph is left out, including its
  // margin.
  const hint = unlessPlaceholder(
    isSignedIn ? messages.nonanonymousFeedbackParagraph : messages.anonymousFeedbackParagraph,
  );

  const submit = (typed: FeedbackValues) => {
    // The order of the spreads matters. The defaults fill fields that were never touched, so a
    // bare "Hi" is sent with an empty name and suite. The sender comes last and wins over a name
    // typed before signing in, which the kept form values may still hold. Spreading a missing
    // sender adds nothing.
    const values = { feedback: '', name: '', suite: '', contactUser: false, ...typed, ...sender };
    const found = findFeedbackErrors(values);
    // Also set when nothing was found, so the messages of an earlier attempt disappear once the
    // feedback goes out.
    setErrors(found);
    if (found.length === 0) dispatch(feedbackSubmit(values));
  };

  return (
    <InfoPage title={messages.feedbackPageTitle}>
      <Body2>
        <Text message={messages.feedbackParagraph} />
      </Body2>
      {hint && (
        <Body3 margin="0.75rem 0 0">
          <Text message={hint} />
        </Body3>
      )}
      <FormErrorSummary errors={errors} label={messages.problemWithFormSubmission} />
      <Form<FeedbackValues>
        form={FORM_NAMES.FEEDBACK}
        initialValues={INITIAL_VALUES}
        destroyOnUnmount={false}
        isSubmittingAction={WAITING_KEYS.SUBMITTING_FEEDBACK}
        onSubmit={submit}
      >
        <FeedbackField<FeedbackValues> name="feedback" />
        {!sender && <SenderFields />}
        <CheckboxField<FeedbackValues> name="contactUser" label={<Text message={messages.contactMe} />} />
        <PaddingBox top="1rem">
          <SubmitButton ref={keepFocusNearby}>
            <Text message={messages.submitFeedback} />
          </SubmitButton>
        </PaddingBox>
      </Form>
    </InfoPage>
  );
};
