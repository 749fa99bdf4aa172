import { type CSSProperties, type ReactNode, useRef } from 'react';
import { RelativeBox } from '../layout/RelativeBox';

/** Provides an anchor to scroll to. The style can offset it, so that a header does not cover what follows. */
export const useScrollAnchor = (style?: CSSProperties): [() => void, () => ReactNode] => {
  const anchor = useRef<HTMLDivElement>(null);

  const scrollToAnchor = () => anchor.current?.scrollIntoView();
  const renderAnchor = () => (
    <RelativeBox>
      <div ref={anchor} style={{ position: 'absolute', inset: 0, ...style }} />
    </RelativeBox>
  );
  return [scrollToAnchor, renderAnchor];
};
