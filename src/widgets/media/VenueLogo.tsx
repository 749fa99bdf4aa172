import { useThemeMode } from '~/theme/ThemeRoot';
import { H1 } from '../typography/Typography';
import { LogoImage } from './LogoImage';

/** A venue's logo, or its name if it has none. VOQ's venues have no logos. */
export const VenueLogo = ({ name, src }: { name: string; src: string | undefined }) =>
  useThemeMode() === 'VOQ' || !src ? <H1>{name}</H1> : <LogoImage alt={name} src={src} />;
