import type { FastifyInstance } from 'fastify';
import { withHost } from '../http/host.ts';
import { companyByCode } from '../world/lookups.ts';
import type { World } from '../world/types.ts';
import { productPage, refundPage, shopPage, webFormPage } from './page.ts';

type Asked = { code: string; idproduct?: string };

/** Serves the companies' online shops, web forms and refund pages. */
export function addShops(app: FastifyInstance, world: () => World) {
  app.get<{ Params: Asked }>('/shop/:code/:idproduct?', (request, reply) => {
    const { code, idproduct } = request.params;
    const company = companyByCode(world(), code);
    const product = company?.products.find((entry) => String(entry.idproduct) === idproduct);
    if (!company || (idproduct && !product)) return reply.code(404).send();
    const html = product ? productPage(company, product) : shopPage(company);
    return reply.type('text/html; charset=utf-8').send(withHost(request, html));
  });
  app.get<{ Params: { code: string; id: string }; Querystring: { answer?: string } }>(
    '/form/:code/:id',
    (request, reply) => {
      const { params, query } = request;
      const company = companyByCode(world(), params.code);
      const form = company?.forms.find(({ idform }) => String(idform) === params.id);
      if (!company || !form) return reply.code(404).send();
      const html = webFormPage(company, form, query.answer !== undefined);
      return reply.type('text/html; charset=utf-8').send(withHost(request, html));
    },
  );
  app.get<{ Params: { code: string; id: string } }>('/offer/:code/:id', (request, reply) => {
    const company = companyByCode(world(), request.params.code);
    const offer = company?.promos
      .flatMap(({ products_groups }) => products_groups.flatMap(({ products }) => products))
      .find(({ idpromo_product }) => String(idpromo_product) === request.params.id);
    if (!company || !offer?.odr) return reply.code(404).send();
    const html = withHost(request, refundPage(company, offer));
    return reply.type('text/html; charset=utf-8').send(html);
  });
}
