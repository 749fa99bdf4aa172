import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';

/** All that is left of a part of the frame that has failed: the way home. */
export const SimpleLifeRing = () => {
  const dispatch = useDispatch();
  return (
    <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={() => dispatch(navigatePush('/'))}>
      <Text message={messages.home} />
    </Button>
  );
};
