/*
 * Frames the shared list of venue hours as a full page, with a title meant for screen readers
 * only. It passes no `inDialog`, so the list uses its larger text and links the decks.
 */
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { VenueHoursList } from './VenueHoursList';

/**
 * Each category heading in the list brings its own top margin, so the page adds none.
 */
const Padding = styled(PagePadding)({ paddingTop: 0 });

/** The opening hours of the day that the header's day picker shows. */
export const VenueHoursScreen = () => (
  <PageBody>
    <ScreenReaderPageTitle>
      <Text message={messages.hoursForDiningAndDrinks} />
    </ScreenReaderPageTitle>
    <Padding>
      <ContentColumn>
        <VenueHoursList />
      </ContentColumn>
    </Padding>
  </PageBody>
);
