/*
 * Must stand inside a form, since the first button has no handler of its own and relies on the
 * form around it. Cancel has the type `button`, because a button in a form submits by default, and
 * a click would then send the form as well as navigate to `/login`.
 */
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { Text } from '~/widgets/Text';
import { FormButtons } from '../FormButtons';

/** The buttons of a password reset step: one submits the form, the other returns to the sign-in. */
export const ResetButtons = ({ submitLabel = messages.next }: { submitLabel?: Message }) => {
  const dispatch = useDispatch();
  return (
    <FormButtons>
      <SubmitButton buttonWidth="100%">
        <Text message={submitLabel} />
      </SubmitButton>
      <Button type="button" kind={BUTTON_KINDS.TEXT} onClick={() => dispatch(navigatePush('/login'))}>
        <Text message={messages.cancel} />
      </Button>
    </FormButtons>
  );
};
