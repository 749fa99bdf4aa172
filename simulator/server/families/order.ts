import { createFamily } from '../family';

export const order = createFamily()
  /** What is not listed is closed. */
  .get('/v1.0.0/orderToggles', c => {
    const venues = c.var.world.content.filter(({ type }) => type === 'venues');
    return c.json([
      { type: 'other', id: 'inRoomOrdering', active: true },
      ...venues.map(({ id }) => ({ type: 'venue', deptId: id, id, active: true })),
    ]);
  });
