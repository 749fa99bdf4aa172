import { type ComponentProps, useState } from 'react';
import { CenteredImage } from '~/widgets/media/CenteredImage';

/** A page's picture. It leaves no trace when it cannot be loaded, as is usual without a network. */
export const PageImage = (props: ComponentProps<typeof CenteredImage>) => {
  const [failedSrc, setFailedSrc] = useState<string>();
  return props.src !== failedSrc && <CenteredImage {...props} onError={() => setFailedSrc(props.src)} />;
};
