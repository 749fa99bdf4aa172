/*
 * Checks oneAtATime with a task that calls it again while running and then throws.
 */
import { expect, test, vi } from 'vitest';
import { oneAtATime } from './oneAtATime.mjs';

test('calls during a run lead to one more run after it, even if it fails', async () => {
  const report = vi.spyOn(console, 'error').mockReturnValue();
  const log: string[] = [];
  const run = oneAtATime(async () => {
    log.push('begins');
    // Only in the first run does the log hold one entry, so the second run asks for no third.
    if (log.length === 1) for (const _file of ['saved', 'saved too']) run();
    await Promise.resolve();
    log.push('ends');
    throw new Error('A file is broken');
  });
  run();
  run();
  await vi.waitFor(() => expect(report).toHaveBeenCalledTimes(2));
  expect(log).toEqual(['begins', 'ends', 'begins', 'ends']);
});
