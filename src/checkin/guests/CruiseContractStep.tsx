/*
 * Shows the cruise contract as the first check-in step and goes on to guest information when it is
 * submitted. The text sits in a form without fields, so that the page's action can be tied to it
 * by the form name. The submit handler saves nothing and only navigates.
 */
import { useDispatch } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { Form } from '~/widgets/forms/Form';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { stepPath } from '../paths';
import { CheckinStepLayout, nextStepAction } from '../shell/CheckinPageLayout';
import { useRouteGuest } from '../shell/useRouteGuest';

const FORM = FORM_NAMES.OLCI_CRUISE_CONTRACT;

export const CruiseContractStep = () => {
  const dispatch = useDispatch();
  // Keeps the next step on the same guest.
  const { guestIndex } = useRouteGuest();
  return (
    <CheckinStepLayout
      current={1}
      title={messages.cruiseContract}
      action={nextStepAction(FORM, messages.guestInformation)}
    >
      <Form
        form={FORM}
        showErrorElement={false}
        onSubmit={() => dispatch(navigateReplace(stepPath(guestIndex, 'guestInformation')))}
      >
        <Body2>
          <Text message={messages.cruiseContractBody} />
        </Body2>
      </Form>
    </CheckinStepLayout>
  );
};
