import type { AddressInfo } from 'node:net';
import cors from '@fastify/cors';
import fastify, { type FastifyInstance } from 'fastify';
import { parse } from 'qs';
import { addRoute, addUnknownRoutes } from './http/answer.ts';
import { addControl, type Control } from './http/control.ts';
import { addWebApp } from './http/webApp.ts';
import { addIdentityProvider } from './identity/routes.ts';
import { addPictures } from './pictures/route.ts';
import { assistantRoutes } from './routes/assistant.ts';
import { battleRoutes } from './routes/battles.ts';
import { challengeRoutes } from './routes/challenge.ts';
import { contactRoutes } from './routes/contact.ts';
import { dailyQuestionRoutes } from './routes/dailyQuestion.ts';
import { feedRoutes } from './routes/feeds.ts';
import { formRoutes } from './routes/forms.ts';
import { gatewayRoutes } from './routes/gateways.ts';
import { learningRoutes } from './routes/learning.ts';
import { lessonRoutes } from './routes/lessons.ts';
import { managerRoutes } from './routes/manager.ts';
import { markRoutes } from './routes/marks.ts';
import { memberRoutes } from './routes/member.ts';
import { notificationRoutes } from './routes/notifications.ts';
import { posRoutes } from './routes/pos.ts';
import { productRoutes } from './routes/products.ts';
import { quizRoutes } from './routes/quizzes.ts';
import { rankingRoutes } from './routes/rankings.ts';
import { registerRoutes } from './routes/register.ts';
import { reviewRoutes } from './routes/reviews.ts';
import { shareRoutes } from './routes/shares.ts';
import { signInRoutes } from './routes/signIn.ts';
import { singleSignOnRoutes } from './routes/singleSignOn.ts';
import { startRoutes } from './routes/start.ts';
import { teamChallengeRoutes } from './routes/teamChallenges.ts';
import { updateRoutes } from './routes/update.ts';
import { videoRoutes } from './routes/videos.ts';
import { wheelRoutes } from './routes/wheel.ts';
import { addShops } from './shop/route.ts';
import type { Size } from './world/build/catalogue.ts';
import { createWorld } from './world/createWorld.ts';

type ServerOptions = Size & {
  /** Port to listen on. 0 or undefined: any free port. */
  port?: number;
  /**
   * Host to listen on, by default localhost. "0.0.0.0" also lets phones in the same network
   * connect.
   */
  host?: string;
  /** The folder of the exported web app. */
  web?: string;
  /** Called for each malformed request and each error of the server. Both are also in the log. */
  report?: (message: string) => void;
};
export type Server = { url: string; close: () => Promise<void> };

const routes = [
  ...startRoutes,
  ...signInRoutes,
  ...singleSignOnRoutes,
  ...registerRoutes,
  ...memberRoutes,
  ...updateRoutes,
  ...gatewayRoutes,
  ...contactRoutes,
  ...assistantRoutes,
  ...posRoutes,
  ...learningRoutes,
  ...productRoutes,
  ...lessonRoutes,
  ...videoRoutes,
  ...reviewRoutes,
  ...markRoutes,
  ...quizRoutes,
  ...dailyQuestionRoutes,
  ...wheelRoutes,
  ...shareRoutes,
  ...battleRoutes,
  ...challengeRoutes,
  ...rankingRoutes,
  ...teamChallengeRoutes,
  ...managerRoutes,
  ...notificationRoutes,
  ...feedRoutes,
  ...formRoutes,
];

const PICTURE_SIZE = 20_000_000;

/** A body as the app sends it. Long lists stay lists, and nothing is dropped silently. */
const readForm = (body: string) =>
  parse(body, { arrayLimit: 10_000, parameterLimit: 100_000, depth: 10, strictDepth: true });

function addForms(app: FastifyInstance) {
  app.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string', bodyLimit: PICTURE_SIZE },
    (_, body, done) => done(null, readForm(String(body))),
  );
}

export async function startServer(options: ServerOptions = {}): Promise<Server> {
  const app = fastify({ forceCloseConnections: true });
  const control: Control = { log: [], prepared: [], report: options.report ?? (() => {}) };
  let world = createWorld(options);
  const currentWorld = () => world;
  await app.register(cors, { origin: true });
  addForms(app);
  addControl(app, control, currentWorld, () => {
    world = createWorld(options);
  });
  for (const route of routes) addRoute(app, route, control, currentWorld);
  addUnknownRoutes(app, control);
  await addPictures(app, currentWorld);
  addIdentityProvider(app, currentWorld);
  addShops(app, currentWorld);
  await addWebApp(app, options.web);
  await app.listen({ port: options.port ?? 0, host: options.host ?? 'localhost' });
  const { port } = app.server.address() as AddressInfo;
  return { url: `http://localhost:${port}`, close: () => app.close() };
}
