/*
 * Shows the ship's news reader through `OnboardSite`, with a notice about the external site
 * filtered by `unlessPlaceholder`.
 */
import { fleet } from '~/data/fleet';
import { messages } from '~/messages/messages';
import { unlessPlaceholder } from '~/messages/unlessPlaceholder';
import { OnboardSite } from './OnboardSite';

export const NewsScreen = () => (
  <OnboardSite address={fleet.newsReaderUrl} notice={unlessPlaceholder(messages.newsExternalSite)} />
);
