/*
 * Lays out a catalog page: a picture band that gets higher on wider screens, then a centred
 * heading and whatever the caller passes as children. It holds no state, so the choice between
 * skeletons, a notice and cards stays with the caller.
 */
import type { ReactNode } from 'react';
import type { PurchaseImage } from '~/state/types/purchase';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PageBody } from '~/widgets/page/PageBody';
import { H1 } from '~/widgets/typography/Typography';
import { SpaPicture } from '../parts';

const SpaHeaderImage = styled(SpaPicture)({
  height: '100px',
  [`@media ${theme.devices.mobileL}`]: { height: '150px' },
  [`@media ${theme.devices.tablet}`]: { height: '200px' },
});

/**
 * The padding adds 1rem to PAGE_END, so the last children keep a gap below them.
 */
const Content = styled(ContentWidth)({ paddingBottom: `calc(1rem + ${PAGE_END})` });

interface CatalogPageProps {
  image: PurchaseImage;
  title: string;
  children: ReactNode;
}

/** A picture band and a heading above a grid of cards. */
export const CatalogPage = ({ image, title, children }: CatalogPageProps) => (
  <PageBody>
    <SpaHeaderImage $image={image} />
    <Content>
      <H1 align="center" margin="1.25rem 0.5rem">
        {title}
      </H1>
      {children}
    </Content>
  </PageBody>
);
