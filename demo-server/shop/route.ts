import type { FastifyInstance } from 'fastify';
import { withHost } from '../http/host.ts';
import { companyByCode } from '../world/lookups.ts';
import type { World } from '../world/types.ts';
import { productPage, shopPage } from './page.ts';

type Asked = { code: string; idproduct?: string };

/** The companies' online shops, to which their links lead. */
export function addShops(app: FastifyInstance, world: () => World) {
  app.get<{ Params: Asked }>('/shop/:code/:idproduct?', (request, reply) => {
    const { code, idproduct } = request.params;
    const company = companyByCode(world(), code);
    const product = company?.products.find((entry) => String(entry.idproduct) === idproduct);
    if (!company || (idproduct && !product)) return reply.code(404).send();
    const html = product ? productPage(company, product) : shopPage(company);
    return reply.type('text/html; charset=utf-8').send(withHost(request, html));
  });
}
