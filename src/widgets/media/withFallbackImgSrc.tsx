import { type ComponentProps, type ComponentType, useState } from 'react';

type ImageProps = ComponentProps<'img'>;

/** Adds the prop `fallbackSrc` to a styled image: the picture to show when `src` fails to load. */
export function withFallbackImgSrc<Own extends object>(StyledImage: ComponentType<Own & ImageProps>) {
  return function ImageWithFallback(props: Own & ImageProps & { fallbackSrc?: string }) {
    const { src, fallbackSrc } = props;
    const [failedSrc, setFailedSrc] = useState<string>();
    return (
      <StyledImage {...props} src={src === failedSrc ? fallbackSrc : src} onError={() => setFailedSrc(src)} />
    );
  };
}
