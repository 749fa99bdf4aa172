import { CenteredImage } from './CenteredImage';
import { Image } from './Image';
import { ImageDescriptionRow } from './ImageDescriptionRow';
import { ImageWithText } from './ImageWithText';
import { TileImage } from './TileImage';
import { VenueLogo } from './VenueLogo';

const drawing = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 200"><path fill="hsl(${hue} 45% 80%)" d="M0 0h300v200H0z"/><path fill="hsl(${hue} 45% 35%)" d="M0 150q75-40 150 0t150 0v50H0z"/></svg>`,
  )}`;

export const Images = () => (
  <>
    <Image src={drawing(200)} alt="The sea in the morning" width="120px" />
    <CenteredImage src={drawing(20)} alt="The sea in the evening" width="120px" />
  </>
);

export const TileImages = () => (
  <TileImage
    src="/missing.jpg"
    fallbackSrc={drawing(150)}
    alt="A bay, in place of a missing picture"
    isBanner
  />
);

export const Others = () => (
  <>
    <VenueLogo name="Copper Grill" src={drawing(40)} />
    <ImageDescriptionRow
      imgSrc={drawing(100)}
      altText="World heritage"
      description="The fjord is a world heritage site, and the tour leads through the most beautiful part of it."
    />
    <br />
    <ImageWithText
      src={drawing(260)}
      alt="Wi-Fi symbol"
      text="Choose the ship's network in the settings of your phone, then come back to this page."
      errorLabel="Not connected"
      error="Ask the front desk on deck 3."
    />
  </>
);
