import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';

/** The fallback for a crashed part of the frame: a link to the home screen. */
export const SimpleLifeRing = () => {
  const dispatch = useDispatch();
  return (
    <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={() => dispatch(navigatePush('/'))}>
      <Text message={messages.home} />
    </Button>
  );
};
