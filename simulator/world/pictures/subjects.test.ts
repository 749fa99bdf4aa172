/*
 * Draws each subject for nine titles through the picture's ref, then checks the SVG text for
 * failed arithmetic, repeats and stability.
 */
import { expect, test } from 'vitest';
import { drawPicture } from '../content/files';
import { picture } from '../content/records';
import { SUBJECTS, type Subject } from './subjects';

test.each(Object.keys(SUBJECTS) as Subject[])(
  '%s is drawn soundly, and varies only with its title',
  subject => {
    const draw = (title: string) => drawPicture(picture(subject, title).ref);
    const drawings = Array.from({ length: 9 }, (_, index) => draw(`Number ${index + 1}`));
    expect(drawings.filter(drawing => /NaN|undefined|Infinity/.test(drawing))).toEqual([]);
    expect(new Set(drawings).size).toBe(drawings.length);
    expect(draw('Number 1')).toBe(drawings[0]);
    // Going through the ref must give the same document as calling the subject directly.
    expect(drawings[0]).toBe(SUBJECTS[subject]('Number 1'));
  },
);
