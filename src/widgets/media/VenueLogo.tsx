import { useState } from 'react';
import { useThemeMode } from '~/theme/ThemeRoot';
import { H1 } from '../typography/Typography';
import { LogoImage } from './LogoImage';

/** A venue's logo, or its name if it has none or the picture fails to load. VOQ's venues have no logos. */
export const VenueLogo = ({ name, src }: { name: string; src: string | undefined }) => {
  const [failedSrc, setFailedSrc] = useState<string>();
  return useThemeMode() === 'VOQ' || !src || src === failedSrc ? (
    <H1>{name}</H1>
  ) : (
    <LogoImage alt={name} src={src} onError={() => setFailedSrc(src)} />
  );
};
