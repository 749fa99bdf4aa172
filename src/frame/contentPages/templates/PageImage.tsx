import { type ComponentProps, useState } from 'react';
import { CenteredImage } from '~/widgets/media/CenteredImage';

/** A page's picture. It is hidden when it fails to load, which is common without a network. */
export const PageImage = (props: ComponentProps<typeof CenteredImage>) => {
  const [failedSrc, setFailedSrc] = useState<string>();
  return props.src !== failedSrc && <CenteredImage {...props} onError={() => setFailedSrc(props.src)} />;
};
