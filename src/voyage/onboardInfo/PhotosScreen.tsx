/*
 * Sends guests on board to the fleet's photo site, with no notice to confirm first.
 */
import { fleet } from '~/data/fleet';
import { OnboardSite } from './OnboardSite';

export const PhotosScreen = () => <OnboardSite address={fleet.photoSiteUrl} />;
