/*
 * Gallery pages for the picture components. galleryPicture draws most pictures as data URLs, so
 * they need no files, while /missing.jpg stands where a failed load should bring up the fallback.
 */
import { CenteredImage } from './CenteredImage';
import { galleryPicture } from './galleryPicture';
import { Image } from './Image';
import { ImageDescriptionRow } from './ImageDescriptionRow';
import { ImageWithText } from './ImageWithText';
import { LazyPicture } from './LazyPicture';
import { TileImage } from './TileImage';
import { VenueLogo } from './VenueLogo';

/**
 * The number is a hue, which makes the pictures easy to tell apart.
 */
export const Images = () => (
  <>
    <Image src={galleryPicture(200)} alt="The sea in the morning" width="120px" />
    <CenteredImage src={galleryPicture(20)} alt="The sea in the evening" width="120px" />
  </>
);

/**
 * TileImage first tries the missing address and turns to the fallback on its error event. As a
 * banner it grows from 180px to 600px in height with the screen.
 */
export const TileImages = () => (
  <TileImage
    src="/missing.jpg"
    fallbackSrc={galleryPicture(150)}
    alt="A bay, in place of a missing picture"
    isBanner
  />
);

export const Others = () => (
  <>
    <VenueLogo name="Copper Grill" src={galleryPicture(40)} />
    <ImageDescriptionRow
      imgSrc={galleryPicture(100)}
      altText="World heritage"
      description="The fjord is a world heritage site, and the tour leads through the most beautiful part of it."
    />
    <br />
    <ImageWithText
      src={galleryPicture(260)}
      alt="Wi-Fi symbol"
      text="Choose the ship's network in the settings of your phone, then come back to this page."
      errorLabel="Not connected"
      error="Ask the front desk on deck 3."
    />
  </>
);

/**
 * The first box has an alt and so counts as an image. The second is a background to its text and
 * has none; its missing top layer lets the fallback show through.
 */
export const LazyPictures = () => (
  <>
    <LazyPicture src={galleryPicture(180)} alt="A lagoon" style={{ height: 120, marginBottom: 16 }} />
    <LazyPicture src="/missing.jpg" fallbackSrc={galleryPicture(40)} style={{ height: 120, padding: 16 }}>
      The fallback picture as a background
    </LazyPicture>
  </>
);
