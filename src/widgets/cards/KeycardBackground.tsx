import { BRAND_LOGOS } from '~/data/images';
import { lookupTable } from '~/data/lookupTable';
import { TICKET_BACKGROUNDS } from '~/data/screenImages';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { backgroundImage } from '../media/backgroundImage';

/** Returns no layer for a picture that this fleet does not have. */
const layer = (address: string | undefined, place: string) =>
  address && `${backgroundImage(address)} ${place} no-repeat`;

const covering = (name: string) => layer(TICKET_BACKGROUNDS[name], 'center / cover');
/** The brand's colour fills the sides on a wide screen. */
const contained = (name: string) =>
  TICKET_BACKGROUNDS[name] && `${layer(TICKET_BACKGROUNDS[name], 'top / contain')} ${theme.primary}`;

const badge = layer(BRAND_LOGOS.ClubVantor, 'center 0.5rem / 6rem');

/** By the kind of card. */
const KEYCARD_BACKGROUNDS = lookupTable({
  adult: contained('bg-adult'),
  child: contained('bg-children'),
  standard: covering('bg-blue'),
  suite: covering('bg-gold'),
  oberans: covering('bg-watermarked'),
  clubVantor: badge && `${badge}, ${covering('bg-vantor')}`,
  voq: covering('bg-voq'),
});

/** The background of a guest's cruise pass; `background` is the kind of card. */
export const KeycardBackground = styled(
  'div',
  styleProps('background'),
)<{ background: string }>(({ background }) => ({ background: KEYCARD_BACKGROUNDS[background] }));
