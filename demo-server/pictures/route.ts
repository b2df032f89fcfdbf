/*
 * Answers requests for media. Clips and faces are files on disk, uploads come from the world's
 * memory, and papers and SVG pictures are drawn for each request from the parts of the address.
 * The drawing functions return undefined for what they don't know, and the handlers turn that into
 * a 404.
 */
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import type { World } from '../world/types.ts';
import { drawBrandLogo, drawCompanyLogo } from './logos.ts';
import { projectPath } from './packages.ts';
import { drawPaper } from './papers.ts';
import { drawPoster, type Poster } from './posters.ts';
import { drawScene } from './scenes.ts';
import { drawTabIcon } from './tabIcons.ts';

type Drawing = { kind: string; what: string; how: string };

function draw({ kind, what, how }: Drawing, poster: Poster): string | undefined {
  if (kind === 'tab') return drawTabIcon(what, how);
  if (kind === 'logo') return drawCompanyLogo(what);
  if (kind === 'brand') return drawBrandLogo(what, how);
  // `drawScene` gives undefined for a kind that it doesn't have, such as `top`, and then
  // `drawPoster` gets its turn. For both, `how` is the tone.
  return drawScene(kind, what, Number(how)) ?? drawPoster(kind, what, Number(how), poster);
}

/** Pictures are drawn when they are asked for. The address says what to draw, so they never change. */
export async function addPictures(app: FastifyInstance, world: () => World) {
  // The plugin is registered twice, and with `decorateReply` on, the second time would fail
  // because the reply already has its methods.
  for (const folder of ['clip', 'face']) {
    await app.register(files, {
      root: projectPath(`demo-server/pictures/${folder}`),
      prefix: `/media/${folder}/`,
      decorateReply: false,
      maxAge: '1d',
    });
  }
  app.get<{ Params: { name: string } }>('/media/upload/:name', (request, reply) => {
    const { name } = request.params;
    const picture = world().uploads.get(name);
    if (!picture) return reply.code(404).send();
    // The ending of the name gives the type: `a.png` is sent as `image/png`.
    return reply.type(`image/${name.split('.')[1]}`).send(picture);
  });
  app.get<{ Params: { name: string }; Querystring: { about?: string } }>(
    '/media/paper/:name.pdf',
    (request, reply) => {
      const pdf = drawPaper(request.params.name, request.query.about);
      return pdf ? reply.type('application/pdf').send(pdf) : reply.code(404).send();
    },
  );
  app.get<{ Params: Drawing; Querystring: Poster }>(
    '/media/:kind/:what/:how.svg',
    (request, reply) => {
      const picture = draw(request.params, request.query);
      if (!picture) return reply.code(404).send();
      return reply
        .type('image/svg+xml')
        .header('cache-control', 'public, max-age=86400')
        .send(picture);
    },
  );
}
