import { useThemeMode } from '~/theme/ThemeRoot';
import { H1 } from '../typography/Typography';
import { LogoImage } from './LogoImage';

/** The second fleet's venues have no logos; a venue without one shows its name. */
export const VenueLogo = ({ name, src }: { name: string; src: string | undefined }) =>
  useThemeMode() === 'VOQ' || !src ? <H1>{name}</H1> : <LogoImage alt={name} src={src} />;
