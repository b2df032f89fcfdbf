import type { FastifyRequest } from 'fastify';
import { HOST } from '../pictures/addresses.ts';

/** Replaces the placeholder with the address at which the client has reached this server. */
export const withHost = (request: FastifyRequest, text: string) =>
  text.replaceAll(HOST, `${request.protocol}://${request.host}`);
