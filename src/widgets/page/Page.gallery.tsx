/*
 * Makes the effect of the page's layout boxes visible. One table maps each box's name to a
 * function that wraps content in it, and a single loop renders them all. Two more examples put a
 * scrolling part into a column of limited height.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body2 } from '../typography/Typography';
import { CenteredColumn } from './CenteredColumn';
import { CenteredMaxWidthBox } from './CenteredMaxWidthBox';
import { ContentColumn } from './ContentColumn';
import { ContentWidth } from './ContentWidth';
import { MarginBox } from './MarginBox';
import { MaxWidthBox } from './MaxWidthBox';
import { PaddingBox } from './PaddingBox';
import { PageColumn, PageColumnBody } from './PageColumn';
import { PagePadding } from './PagePadding';
import { RightAlignedBlock } from './RightAlignedBlock';
import { FlexScrollArea } from './ScrollArea';

const Background = styled('div')({ background: theme.sectionBackground, marginBottom: '0.5rem' });
/**
 * The border and white ground show where the content ends and the space made by a box begins.
 */
const Filling = styled(Body2)({ background: theme.white, border: `1px solid ${theme.borderColor}` });

/**
 * The entries are functions because each box needs its own props around the same content. Each
 * name is also the React key and the visible text.
 */
const boxes: Record<string, (content: ReactNode) => ReactNode> = {
  CenteredColumn: content => <CenteredColumn>{content}</CenteredColumn>,
  CenteredMaxWidthBox: content => <CenteredMaxWidthBox maxWidth="250px">{content}</CenteredMaxWidthBox>,
  ContentColumn: content => <ContentColumn>{content}</ContentColumn>,
  ContentWidth: content => <ContentWidth>{content}</ContentWidth>,
  MarginBox: content => (
    <MarginBox margin="0 2rem" center>
      {content}
    </MarginBox>
  ),
  MaxWidthBox: content => <MaxWidthBox maxWidth="250px">{content}</MaxWidthBox>,
  // A bare top means the usual 1.5rem, left is 4rem, and the two sides that are not named get 0.
  PaddingBox: content => (
    <PaddingBox top left="4rem">
      {content}
    </PaddingBox>
  ),
  PagePadding: content => <PagePadding>{content}</PagePadding>,
  RightAlignedBlock: content => <RightAlignedBlock>{content}</RightAlignedBlock>,
};

/** Each box holds its name. */
export const Boxes = () =>
  Object.entries(boxes).map(([name, wrap]) => (
    <Background key={name}>{wrap(<Filling>{name}</Filling>)}</Background>
  ));

/**
 * PageColumn falls back to a height of 100%, which needs a parent with a definite height.
 */
const Frame = styled('div')({ height: '200px' });
/**
 * Twenty lines would fit into 200 pixels only at 10 pixels each or less, so the examples have
 * something to scroll.
 */
const lines = Array.from({ length: 20 }, (_, index) => `Line ${index + 1}`);

/**
 * The tabIndex lets the keyboard focus the scrolling part, whose lines contain no controls.
 */
export const BodyBetweenBars = () => (
  <Frame>
    <PageColumn>
      <Filling>Bar above</Filling>
      <PageColumnBody tabIndex={0} backgroundColor={theme.sectionBackground}>
        {lines.map(line => (
          <Body2 key={line}>{line}</Body2>
        ))}
      </PageColumnBody>
      <Filling>Bar below</Filling>
    </PageColumn>
  </Frame>
);

export const ListUnderABar = () => (
  <Frame>
    <PageColumn>
      <Filling>Bar above</Filling>
      <FlexScrollArea tabIndex={0}>
        {lines.map(line => (
          <Body2 key={line}>{line}</Body2>
        ))}
      </FlexScrollArea>
    </PageColumn>
  </Frame>
);
