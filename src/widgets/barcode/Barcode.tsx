import { useMemo } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useFullBrightness } from '../hooks/useFullBrightness';
import { Body3 } from '../typography/Typography';
import { code128Image } from './code128Image';

const Box = styled('div')<{ $background: string; $margin: number }>(({ $background, $margin }) => ({
  minWidth: 0,
  maxWidth: '100%',
  padding: $margin,
  background: $background,
}));

/**
 * Scanners need dark bars on white, with white at both sides, also on a phone that darkens pages or inverts their
 * colours. The white at the sides is a shadow, so that it takes no room from the bars.
 */
const Bars = styled('img')({
  display: 'block',
  maxWidth: '100%',
  margin: '0 auto',
  colorScheme: 'only light',
  background: theme.white,
  boxShadow: `-20px 0 ${theme.white}, 20px 0 ${theme.white}`,
});

interface BarcodeProps {
  value: string;
  alt?: string;
  background?: string;
  /** Shows the value as text under the bars. */
  displayValue?: boolean;
  /** The height of the bars, in pixels. */
  height?: number;
  /** The blank space around the bars, in pixels. */
  margin?: number;
  /** Pixels per narrowest bar. The barcode shrinks where its box is too narrow for that. */
  width?: number;
  className?: string;
}

/**
 * A Code 128 barcode, which keeps the screen bright and awake while it is shown. It imports bwip-js, so only
 * lazily loaded screens may import it.
 */
export function Barcode({
  value,
  alt = '',
  background = 'transparent',
  displayValue = false,
  height = 75,
  margin = 0,
  width = 2,
  className,
}: BarcodeProps) {
  useFullBrightness();
  const image = useMemo(() => code128Image(value), [value]);
  if (!image) return null;
  return (
    <Box className={className} $background={background} $margin={margin}>
      <Bars src={image.src} alt={alt} title={alt} style={{ width: image.modules * width, height }} />
      {displayValue && <Body3 align="center">{value}</Body3>}
    </Box>
  );
}
