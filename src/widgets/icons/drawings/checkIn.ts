import { box, circle, dot } from './drawing';

/** The steps of online check-in, in its progress bar and on its cards. */
export const checkIn = {
  OLCIBarUser: { line: `${circle(8.5, 8, 3.5)}M2 20c.4-4 2.7-6 6.5-6s6.1 2 6.5 6M16 6h6M16 10h6M18.5 14H22` },
  OLCIBarVerification: { line: 'M12 2.5l8 3v5.5c0 5-3 8.5-8 10.5-5-2-8-5.5-8-10.5V5.5zM8 12l3 3 5.2-5.8' },
  OLCIBarWallet: { line: `${box(2.5, 5, 19, 14)}M2.5 10h19M6 15h4` },
  OLCIBarArrival: {
    line: `M12 17.5c-3.7-3.5-5.5-6.2-5.5-8.8a5.5 5.5 0 0 1 11 0c0 2.6-1.8 5.3-5.5 8.8z${dot(12, 8.7)}M3 21h18`,
  },
  OLCICardContact: {
    line: 'M4 3.5h4.2l1.8 4.7-2.3 1.8a13 13 0 0 0 6.3 6.3l1.8-2.3 4.7 1.8V20a.9.9 0 0 1-1 .9C10.8 20.5 3.5 13.2 3.1 4.5a.9.9 0 0 1 .9-1z',
  },
  OLCICardDoc: { line: `${box(4.5, 2.5, 15, 19)}${circle(12, 10, 3.3)}M9 17.3h6` },
  OLCICardFinished: { line: `${circle(12, 12, 9)}M7.7 12.3l3 3 5.6-6.3` },
  OLCICardFlight: {
    line: 'M10.3 9V4.5a1.7 1.7 0 0 1 3.4 0V9l7.8 5v2l-7.8-2.3v4.3l2.3 1.7v1.8l-4-1.2-4 1.2v-1.8l2.3-1.7v-4.3L2.5 16v-2z',
  },
  OLCICardSelfie: {
    line: `${box(5.5, 2.5, 13, 19)}${circle(12, 10, 2.5)}M8.5 17c.5-2 1.7-3 3.5-3s3 1 3.5 3`,
  },
  OLCICardWallet: { line: `M6 8V4.5h15.5V16H18${box(2.5, 8, 15.5, 12)}M2.5 12.5H18` },
};
