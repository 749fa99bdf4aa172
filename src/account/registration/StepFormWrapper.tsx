/*
 * Gives both registration steps the same form in the store and the same submit button. A step
 * supplies its fields, validation and submit handler, and the fixed settings keep the values when
 * one step gives way to the next.
 */
import type { ReactNode } from 'react';
import {
  type RegistrationValues,
  registerUserAction,
  registerUserMultiAuthAction,
} from '~/core/actions/registration';
import { FORM_NAMES } from '~/core/constants/forms';
import type { Message } from '~/messages/types';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { Form } from '~/widgets/forms/Form';
import type { FormErrors } from '~/widgets/forms/fieldErrors';
import { Text } from '~/widgets/Text';
import { CenteredButtons } from '../FormButtons';

interface StepFormWrapperProps {
  /**
   * Gets partial values, since fields may not have been filled in yet.
   */
  validate(values: Partial<RegistrationValues>): FormErrors<RegistrationValues>;
  /**
   * Receives the values of the whole form, not just this step's, which lets the last step check
   * the user name and password.
   */
  onSubmit(values: RegistrationValues): void;
  onSubmitFail?(): void;
  submitLabel: Message;
  children: ReactNode;
}

/** The form of one registration step. Its values stay in the store when the step unmounts. */
export const StepFormWrapper = ({ submitLabel, children, ...formProps }: StepFormWrapperProps) => (
  <Form<RegistrationValues>
    form={FORM_NAMES.REGISTRATION}
    destroyOnUnmount={false}
    forceUnregisterOnUnmount
    isSubmittingAction={[registerUserAction, registerUserMultiAuthAction]}
    {...formProps}
  >
    {children}
    <CenteredButtons>
      <SubmitButton>
        <Text message={submitLabel} />
      </SubmitButton>
    </CenteredButtons>
  </Form>
);
