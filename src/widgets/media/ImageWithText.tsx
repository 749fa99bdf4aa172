/*
 * Stacks a centred picture, a justified text and, when error is given, a paragraph in the error
 * colour.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { Body1 } from '../typography/Typography';
import { CenteredImage } from './CenteredImage';

const Block = styled('div')({
  margin: '0 10px 20px',
  lineHeight: '1.1rem',
  textAlign: 'justify',
  textJustify: 'inter-word',
});

interface ImageWithTextProps {
  src: string;
  alt: string;
  text: ReactNode;
  error?: ReactNode;
  /**
   * Appears only together with error, on a line of its own above it and followed by a colon.
   */
  errorLabel?: ReactNode;
}

export const ImageWithText = ({ src, alt, text, error, errorLabel }: ImageWithTextProps) => (
  <Block>
    <CenteredImage src={src} alt={alt} height="15vh" />
    <Body1>{text}</Body1>
    {error && (
      <Body1 color="error">
        {errorLabel}: <br />
        {error}
      </Body1>
    )}
  </Block>
);
