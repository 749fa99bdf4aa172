import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { paymentOutcomeUnknown } from '~/core/actions/purchase';
import type { FormName } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { focusOnMount } from '~/widgets/forms/focusInView';
import { TitledAlert } from '~/widgets/info/TitledAlert';
import { Text } from '~/widgets/Text';
import { isPaymentOutcomeUnknown } from '../requests';

const Notice = styled('div')({
  display: 'grid',
  gap: '1rem',
  margin: '1rem 0',
  '&&:focus': { outline: 'none' },
});

/** Shows once a payment of this form has got no answer. Every form that pays holds one. */
export function UnknownOutcomeNotice({ form }: { form: FormName }) {
  const dispatch = useDispatch();
  if (!useSelector(isPaymentOutcomeUnknown(form))) return null;
  const goToItinerary = () => {
    // The purchases are read once more: the first read may have met the same broken connection.
    dispatch(paymentOutcomeUnknown(null));
    dispatch(navigatePush('/itinerary'));
  };
  return (
    <Notice ref={focusOnMount} tabIndex={-1}>
      <TitledAlert severity="warning">
        <Text message={messages.paymentOutcomeUnknown} />
      </TitledAlert>
      <Button
        type="button"
        kind={BUTTON_KINDS.PRIMARY_CTA}
        buttonWidth="100%"
        normalCase
        onClick={goToItinerary}
      >
        <Text message={messages.goToMyItinerary} />
      </Button>
    </Notice>
  );
}
