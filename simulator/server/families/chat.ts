import { createFamily, signedIn } from '../family';

export const chat = createFamily()
  .get('/v1.0.0/fidelioId/:userID/conversations', c => {
    signedIn(c);
    return c.json({ convoList: [], unreadCountMap: {}, userMap: {} });
  })
  .get('/v1.0.0/fidelioId/:userID/contacts', c => {
    signedIn(c);
    return c.json([]);
  });
