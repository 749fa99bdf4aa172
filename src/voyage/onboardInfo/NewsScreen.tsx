import { fleet } from '~/data/fleet';
import { messages, unlessPlaceholder } from '~/messages/messages';
import { OnboardSite } from './OnboardSite';

export const NewsScreen = () => (
  <OnboardSite address={fleet.newsReaderUrl} notice={unlessPlaceholder(messages.newsExternalSite)} />
);
