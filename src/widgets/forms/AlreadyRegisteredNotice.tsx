import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import type { FormName } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { AccessibleLink } from '../links/AccessibleLink';
import { Text } from '../Text';
import { Body1, LinkBody1 } from '../typography/Typography';
import { useFormValues } from './formState';

/** The entered address has an account: the guest can log in with it, or ask for a new password. */
export function AlreadyRegisteredNotice({ form }: { form: FormName }) {
  const dispatch = useDispatch();
  const { username } = useFormValues<{ username: string }>(form);
  const linkTo = (pathname: string, text: Message) => (
    <LinkBody1
      component={AccessibleLink}
      display="inline"
      bold
      callback={() => dispatch(navigatePush({ pathname, state: { emailAddress: username } }))}
    >
      <Text message={text} />
    </LinkBody1>
  );
  return (
    <Body1 color="error">
      <Text
        message={messages.alreadyReg}
        values={{
          logIn: linkTo('/login', messages.logInVerb),
          reset: linkTo('/forgotPassword/email', messages.resetVerb),
        }}
      />
    </Body1>
  );
}
