import { createFamily } from '../family';

export const events = createFamily().get('/v1.0.0/event', c => c.json([]));
