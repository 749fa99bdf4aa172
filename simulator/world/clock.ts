import { DateTime, FixedOffsetZone } from 'luxon';

/** The ship's time zone differs from that of most developers, so that time zone bugs show. */
const ZONE_OFFSET_MINUTES = -240;
const shipZone = FixedOffsetZone.instance(ZONE_OFFSET_MINUTES);

/** The ship's clock. It runs on from whatever wall-clock time it was set to. */
export class ShipClock {
  private ahead = 0;

  now(): DateTime {
    return DateTime.fromMillis(Date.now() + this.ahead, { zone: shipZone });
  }

  /** Takes the ship's wall-clock time, such as "2031-05-04T09:30". */
  set(wallClock: string): void {
    const time = DateTime.fromISO(wallClock, { zone: shipZone });
    if (!time.isValid) throw new Error(`"${wallClock}" is no date and time`);
    this.ahead = time.toMillis() - Date.now();
  }

  reply() {
    const now = this.now();
    return {
      shipTimeMillis: now.toMillis(),
      shipTimeZoneOffset: ZONE_OFFSET_MINUTES * 60_000,
      shipDateTime: now.toISO({ includeOffset: false }),
    };
  }
}

/** "20310504": the date format of bookings. */
export const compactDate = (date: DateTime): string => date.toFormat('yyyyMMdd');

/** "2031-05-04": the date format of everything but bookings. */
export const isoDate = (date: DateTime): string => date.toFormat('yyyy-MM-dd');

/** Formats a time on the ship's clock without an offset: "2031-05-04T09:30:00". */
export const wallClock = (time: DateTime): string => time.toFormat("yyyy-MM-dd'T'HH:mm:ss");
