/*
 * Displays the text variants, the colours and the pieces composed from them. The variants are read
 * from `textVariants`, so a new one appears by itself, while the colours are listed by hand.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { LabelValue } from './LabelValue';
import { PageHeading } from './PageHeading';
import { SanitizedHtml } from './SanitizedHtml';
import { TextDivider } from './TextDivider';
import { Body2, Text } from './Typography';
import { type TextVariant, textVariants } from './textVariants';

/**
 * Names that share a style, such as `h1` and `headline`, both appear, each in its own element. The
 * cast is needed because `Object.keys` returns plain strings.
 */
export const Variants = () =>
  (Object.keys(textVariants) as TextVariant[]).map(variant => (
    <div key={variant}>
      <Text variant={variant}>{variant}: lunch is served at 12:30 on deck 3</Text>
    </div>
  ));

/**
 * The `light` and `white` samples need a dark ground to be legible.
 */
const DarkGround = styled('div')({ background: theme.background, padding: '1rem' });

export const Colors = () => (
  <>
    {(['primary', 'secondary', 'tertiary', 'link', 'gray', 'darkGray', 'black', 'error'] as const).map(
      color => (
        <Body2 key={color} color={color}>
          {color}: fair winds
        </Body2>
      ),
    )}
    <DarkGround>
      <Body2 color="light">light: fair winds</Body2>
      <Body2 color="white">white: fair winds</Body2>
    </DarkGround>
  </>
);

/**
 * The first markup sample renders as a `Body2` in place of a div. The 30 cells of the second are
 * there to make the table wider than its box, so that it scrolls.
 */
export const Pieces = () => (
  <>
    <PageHeading title="Your voyage" subtitle="Seven nights along the fjords" />
    <LabelValue label="Stateroom" value="8012" />
    <LabelValue label="Booking" value="Q7K2LM" bold marginBottom />
    <TextDivider text="or use a" />
    <SanitizedHtml
      component={Body2}
      html='Read the <a href="https://example.com" target="_blank">guide</a>.'
    />
    <SanitizedHtml html={`<table><tr>${'<td>Departure</td>'.repeat(30)}</tr></table>`} />
  </>
);
