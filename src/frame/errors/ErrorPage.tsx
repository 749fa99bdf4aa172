/*
 * Lays a centred card with the caller's content over the error picture, and reports the error to
 * the store by dispatching `mainContentError` when it mounts. It therefore has to be rendered
 * inside the Redux provider.
 */
import { type ReactNode, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { mainContentError } from '~/core/actions/errors';
import { ERROR_IMAGES } from '~/data/images';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { FixedCenteredColumn } from '~/widgets/layout/FixedCenteredColumn';
import { HeroBackground } from '~/widgets/overlays/HeroBackground';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';

/**
 * The 2rem taken from the width are the two side margins of 1rem, so the card never touches the
 * screen's edges. Content taller than 90vh scrolls inside the card.
 */
const Card = styled('div')<{ $background: string }>(({ $background }) => ({
  background: $background,
  boxSizing: 'border-box',
  margin: '1rem',
  maxHeight: '90vh',
  maxWidth: `min(${theme.breakpoints.mobileL}, calc(100% - 2rem))`,
  overflow: 'auto',
  padding: '1.5rem',
}));

const Column = styled(CenteredColumn)({ gap: '1rem' });

interface ErrorPageProps {
  background?: string;
  children: ReactNode;
}

/** Fills its positioned container with the picture for errors and a card over it. */
export const ErrorPage = ({ background = theme.white, children }: ErrorPageProps) => {
  const dispatch = useDispatch();
  // Dispatching in an effect keeps the store from changing during a render. `dispatch` is stable,
  // so this runs once per mount and not when the children change.
  useEffect(() => {
    dispatch(mainContentError());
  }, [dispatch]);

  return (
    <>
      <HeroBackground imgSrc={ERROR_IMAGES.error} />
      <FixedCenteredColumn>
        <Card $background={background} role="alert">
          <Column>{children}</Column>
        </Card>
      </FixedCenteredColumn>
    </>
  );
};
