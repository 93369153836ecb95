import type { Feature } from '../context.ts';

/** Values that the maker sets without a release, as rows of the table. */
export const remoteConfiguration: Feature = {
  routes: {
    'GET /remote-configuration'(_request, { sql }) {
      const rows = sql.all`SELECT key, value FROM remote_configuration`;
      return Response.json(Object.fromEntries(rows.map(({ key, value }) => [key, value])));
    },
  },
};
