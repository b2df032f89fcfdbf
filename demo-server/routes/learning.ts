/*
 * Serves the catalogue as it looks for this member, and single documents by id. A document is sent
 * just as the company holds it, and an id without one is refused.
 */
import { rawCatalogue } from '../answers/catalogue.ts';
import { integer } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';

export const learningRoutes: Route[] = [
  memberRoute('/Categories/categories', {}, (_, { company, member }) => ({
    response: rawCatalogue(company, member),
  })),
  memberRoute(
    '/Documentations/get',
    { iddocumentation: integer },
    ({ iddocumentation }, { company }) => {
      const response = company.documents[iddocumentation];
      if (!response) throw new Refusal('KO-DOCUMENTATION-UNKNOWN');
      return { response };
    },
  ),
];
