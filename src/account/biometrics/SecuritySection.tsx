/*
 * Places the biometrics switch in a collapsible list item and holds that item's open state.
 */
import { useSelector } from 'react-redux';
import { messages } from '~/messages/messages';
import { isFeatureOn } from '~/state/app';
import { biometrics } from '~/state/device';
import { CollapsibleListItem } from '~/widgets/collapsibles/CollapsibleListItem';
import { useToggle } from '~/widgets/hooks/useToggle';
import { Text } from '~/widgets/Text';
import { BiometricsSwitch } from './BiometricsSwitch';

/** Hidden without biometrics, and while passkeys take their place. Closing it unmounts the password form. */
export const SecuritySection = () => {
  const [isOpen, toggle] = useToggle();
  // The keychain check at start-up or resume supplies `available`. The switch needs it to be true
  // and the `OWNID` feature to be off; otherwise the item gets no content.
  const { available } = useSelector(biometrics);
  const hasPasskeys = useSelector(isFeatureOn('OWNID'));
  return (
    <CollapsibleListItem title={<Text message={messages.security} />} open={isOpen} onClick={toggle}>
      {available && !hasPasskeys ? <BiometricsSwitch /> : null}
    </CollapsibleListItem>
  );
};
