import type { ReactNode } from 'react';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';

/** Keeps its content clear of a notch at the side of the screen. */
export const SafeAreaBox = styled('div')({ paddingLeft: SAFE_AREA.left, paddingRight: SAFE_AREA.right });

export const SafeArea = ({ children }: { children?: ReactNode }) => (
  <SafeAreaBox className="ENV_SAFE_AREA">{children}</SafeAreaBox>
);
