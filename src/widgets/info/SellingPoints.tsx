/*
 * Shows a headline above a bulleted list of short texts, in the order given.
 */
import type { ReactNode } from 'react';
import { BulletList } from '../lists/BulletList';
import { Body2, CTA } from '../typography/Typography';

interface SellingPointsProps {
  headline: ReactNode;
  /**
   * Each text is its own React key, so two equal texts would clash.
   */
  sellingPoints: readonly string[];
}

export const SellingPoints = ({ headline, sellingPoints }: SellingPointsProps) => (
  <>
    <CTA color="tertiary" margin="10px 0 0">
      {headline}
    </CTA>
    <BulletList>
      {sellingPoints.map(point => (
        <Body2 key={point} component="li" color="primary" display="list-item">
          {point}
        </Body2>
      ))}
    </BulletList>
  </>
);
