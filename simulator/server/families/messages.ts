import { createFamily } from '../family';

export const messages = createFamily().get('/', c => c.json([]));
