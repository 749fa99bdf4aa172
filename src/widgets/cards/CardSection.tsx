import { styled } from '~/theme/styled';

export const CardSection = styled('section')({ padding: '1.5rem 1.5rem 0' });

/** Fills a `SlideCard`, so that its last child is at the same height on every card. */
export const SlideCardSection = styled(CardSection)({
  display: 'flex',
  flexDirection: 'column',
  flex: '1 0 auto',
  justifyContent: 'space-between',
});
