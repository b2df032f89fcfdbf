import type { FastifyInstance } from 'fastify';
import { drawScene } from './scenes.ts';
import { drawTabIcon } from './tabIcons.ts';

type Drawing = { kind: string; what: string; how: string };

/** Pictures are drawn when they are asked for. The address says what to draw, so they never change. */
export function addPictures(app: FastifyInstance) {
  app.get<{ Params: Drawing }>('/media/:kind/:what/:how.svg', (request, reply) => {
    const { kind, what, how } = request.params;
    const picture = kind === 'tab' ? drawTabIcon(what, how) : drawScene(kind, what, Number(how));
    if (!picture) return reply.code(404).send();
    return reply
      .type('image/svg+xml')
      .header('cache-control', 'public, max-age=86400')
      .send(picture);
  });
}
