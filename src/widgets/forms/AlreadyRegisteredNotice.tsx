/*
 * Fills the two placeholders of one catalogue message with links, so that each translation decides
 * where they stand in the sentence. Both links carry the address entered in the given form along
 * as route state.
 */
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import type { FormName } from '~/core/constants/forms';
import type { Destination } from '~/core/routeStates';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { AccessibleLink } from '../links/AccessibleLink';
import { Text } from '../Text';
import { Body1, LinkBody1 } from '../typography/Typography';
import { useFormValues } from './formState';

/** Says that the e-mail address already has an account, and offers to log in or to reset the password. */
export function AlreadyRegisteredNotice({ form }: { form: FormName }) {
  const dispatch = useDispatch();
  // The values are destructured at once, so `useFormValues` has to return an object even for an
  // empty form.
  const { username } = useFormValues<{ username: string }>(form);
  const state = { emailAddress: username };
  // Navigation is dispatched in the callback, when the link is used, and not while the notice
  // renders.
  const linkTo = (to: Destination, text: Message) => (
    <LinkBody1 component={AccessibleLink} display="inline" bold callback={() => dispatch(navigatePush(to))}>
      <Text message={text} />
    </LinkBody1>
  );
  return (
    <Body1 color="error">
      <Text
        message={messages.alreadyReg}
        values={{
          logIn: linkTo({ pathname: '/login', state }, messages.logInVerb),
          reset: linkTo({ pathname: '/forgotPassword/email', state }, messages.resetVerb),
        }}
      />
    </Body1>
  );
}
