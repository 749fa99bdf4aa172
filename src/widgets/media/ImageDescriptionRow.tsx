/*
 * A flex row centres the picture and the text on each other vertically, with 1rem between them.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { Body2 } from '../typography/Typography';

const Row = styled('div')({ display: 'flex', alignItems: 'center', gap: '1rem' });

/**
 * Without flexShrink a long description could squeeze the picture, which may take up to 30% of the
 * row.
 */
const Picture = styled('img')({ flexShrink: 0, maxWidth: '30%' });

interface ImageDescriptionRowProps {
  imgSrc: string;
  altText: string;
  description: ReactNode;
}

/** A small picture beside a note. */
export const ImageDescriptionRow = ({ imgSrc, altText, description }: ImageDescriptionRowProps) => (
  <Row>
    <Picture src={imgSrc} alt={altText} />
    <Body2>{description}</Body2>
  </Row>
);
