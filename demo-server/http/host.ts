import type { FastifyRequest } from 'fastify';
import { HOST } from '../pictures/addresses.ts';

/** Puts in the address under which whoever asks has reached this server. */
export const withHost = (request: FastifyRequest, text: string) =>
  text.replaceAll(HOST, `${request.protocol}://${request.host}`);
