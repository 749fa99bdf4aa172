import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { backgroundImage } from '~/widgets/media/backgroundImage';

const Backdrop = styled('div')<{ $images: string }>(({ $images }) => ({
  background: 'top center / 100% auto no-repeat',
  backgroundImage: $images,
  padding: '140px 1.25rem 40px',
}));

const Sheet = styled('div')({
  ...theme.boxShadow,
  background: theme.white,
  borderRadius: '4px',
  display: 'flex',
  flexDirection: 'column',
  gap: '1rem',
  padding: '24px 20px',
});

interface PortInfoLayoutProps {
  image?: string;
  /** It lies beneath `image`, and shows when that does not load. */
  fallbackImage?: string;
  children: ReactNode;
}

/** A white card over the lower edge of a picture. */
export const PortInfoLayout = ({ image, fallbackImage, children }: PortInfoLayoutProps) => (
  <Backdrop $images={[image, fallbackImage].flatMap(src => (src ? backgroundImage(src) : [])).join(', ')}>
    <Sheet>{children}</Sheet>
  </Backdrop>
);
