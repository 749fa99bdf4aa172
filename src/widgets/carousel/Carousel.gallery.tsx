/*
 * Shows the carousel in two settings with the same three pages: one with dots, and an endless one
 * with bars and narrower pages. Each example owns the index and hands it to both the carousel and
 * the pagination, so a swipe and a press end in the same state.
 */
import { useState } from 'react';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { Card } from '../cards/Card';
import { CardSection } from '../cards/CardSection';
import { PaddingBox } from '../page/PaddingBox';
import { Body2, H3 } from '../typography/Typography';
import { Carousel } from './Carousel';
import { PaginationBars } from './PaginationBars';
import { PaginationDots } from './PaginationDots';

const guests = ['Ann', 'Bo', 'Cleo'];

const pages = guests.map(name => (
  <PaddingBox key={name} top right bottom left>
    <Card>
      <CardSection style={{ paddingBottom: '1.5rem' }}>
        <H3>{name}</H3>
        <Body2>Sep 14, 8:30 am, Geiranger pier</Body2>
        <Button kind={BUTTON_KINDS.TEXT_LINK}>Terms and conditions</Button>
      </CardSection>
    </Card>
  </PaddingBox>
));

/**
 * The carousel counts from 0 and the dots from 1, hence the 1 added on the way in and subtracted
 * on the way out.
 */
export const Tickets = () => {
  const [index, setIndex] = useState(0);
  return (
    <>
      <Carousel index={index} onIndexChange={setIndex}>
        {pages}
      </Carousel>
      <PaginationDots count={guests.length} page={index + 1} onChange={page => setIndex(page - 1)} />
    </>
  );
};

/**
 * Starts on the second page, Bo, whose bar is named 'Check-in for Bo'. Pages of 80% leave a fifth
 * of the width for their neighbours.
 */
export const Endless = () => {
  const [index, setIndex] = useState(1);
  return (
    <>
      <Carousel index={index} onIndexChange={setIndex} loop pageWidth="80%">
        {pages}
      </Carousel>
      <PaginationBars
        count={guests.length}
        page={index + 1}
        onChange={page => setIndex(page - 1)}
        getLabel={page => `Check-in for ${guests[page - 1]}`}
      />
    </>
  );
};
