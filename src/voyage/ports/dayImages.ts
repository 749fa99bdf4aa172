import { getFleetSiteUrl } from '~/core/helpers/contentUrls';
import { DAY_IMAGES } from '~/data/screenImages';

export interface DayKind {
  isAtSea?: boolean;
  isLandTour?: boolean;
}

/** The picture that ships with the app for this kind of day. */
export const portFallbackImage = ({ isAtSea, isLandTour }: DayKind) => {
  if (isAtSea) return DAY_IMAGES.sea;
  return isLandTour ? DAY_IMAGES.landTour : DAY_IMAGES.port;
};

/** The port's picture lies on the public web site, which is often out of reach. Show the fallback beneath it. */
export const portImage = (imageUrl: string | undefined) => (imageUrl ? getFleetSiteUrl(imageUrl) : undefined);
