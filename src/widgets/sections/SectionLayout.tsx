import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';

const Frame = styled('section')({ display: 'grid', gridTemplateColumns: '100%', gap: '0.5rem' });

const Header = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '1rem',
  minHeight: '44px',
  padding: '0 1.5rem',
});

/** A part of a page: `SectionLayout.Header` above `SectionLayout.Content`, which reaches both edges. */
export const SectionLayout = Object.assign((props: ComponentProps<typeof Frame>) => <Frame {...props} />, {
  Header,
  Content: styled('div')({}),
});
