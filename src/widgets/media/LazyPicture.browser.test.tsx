/*
 * Reads the computed backgrounds of two boxes, one in view and one far below, to see when each
 * gets its picture.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { LazyPicture } from './LazyPicture';

const picture = (name: string) => page.getByRole('img', { name }).element();
const background = (name: string) => getComputedStyle(picture(name)).backgroundImage;

test('loads a picture only when it comes into view', async () => {
  showInApp(
    <>
      <LazyPicture src="/near.jpg" alt="Near" style={{ height: '300vh' }} />
      <LazyPicture src="/far.jpg" fallbackSrc="/fallback.jpg" alt="Far" style={{ height: 100 }} />
    </>,
  );
  await expect.poll(() => background('Near')).toContain('near.jpg');
  // Checked only after the near picture has arrived, because before that both backgrounds are
  // none.
  expect(background('Far')).toBe('none');
  picture('Far').scrollIntoView();
  // The first layer lies on top, so the fallback has to come second.
  await expect.poll(() => background('Far')).toMatch(/far\.jpg.*fallback\.jpg/);
});
