import { readForm } from '../body.ts';
import { type Feature, refuse } from '../context.ts';

/** Stands for the service that reads the files of another app. It takes them, and keeps nothing. */
export const imports: Feature = {
  routes: {
    async 'POST /imports/upload'(request) {
      const { connectionId, source, file } = await readForm(request);
      if (!connectionId || !source || !(file instanceof File)) refuse('This form is not complete.');
      return Response.json({});
    },
  },
};
