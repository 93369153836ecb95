import type { Page } from '@playwright/test';
import { expect, signIn, test } from './journey';

function composer(page: Page) {
  const screen = page.getByTestId('CreatePublicPostScreen');
  return {
    screen,
    text: screen.getByPlaceholder('What happened?'),
    button: (name: string) => screen.getByRole('button', { name, exact: true }),
    async open(postToEdit?: object) {
      await page.goto(`/screen/CreatePublicPost/${encodeURIComponent(JSON.stringify({ postToEdit }))}`);
    },
    async addPhoto(name: string) {
      const chooser = page.waitForEvent('filechooser');
      await this.button('Photo').click();
      await (await chooser).setFiles(`server/scenes/pictures/${name}.jpg`);
    },
  };
}

async function readFeed(page: Page) {
  const query = `{ publicFeed(input: { offset: 0, limit: 5 }) {
    ... on PostItem { post { id text imgUris imgAspectRatios } }
  } }`;
  const answer = await page.request.post('/graphql', { data: { query } });
  const { data } = await answer.json();
  return data.publicFeed.flatMap(({ post }: { post?: object }) => post ?? []);
}

test('a post arrives once, whatever happens on its way, and is edited', async ({ page, server }) => {
  const { screen, text, button, open, ...post } = composer(page);
  await signIn(page);
  await expect(page.getByRole('tab').first()).toBeVisible();
  const before = (await readFeed(page)).length;

  await open();
  await text.fill('  \n ');
  await expect(button('Post')).toBeDisabled();
  await text.fill('  Doubled with AsAd!  ');
  await button('Format Cards').click();
  await server.disturbNext('GetSignedUploadUrl', { delay: 500 });
  await post.addPhoto.call({ button }, 'chips');
  // The picture is still on its way.
  await button('Post').click();
  await expect(screen.getByRole('imagebutton')).toBeVisible();
  expect(await readFeed(page)).toHaveLength(before);

  await server.disturbNext('CreatePost', { loseAnswer: true });
  await button('Post').dblclick();
  await expect(button('Post')).toHaveAttribute('aria-busy', 'false');
  await expect(text).toHaveValue('  Doubled with [As][Ad]!  ');
  await button('Post').dblclick();
  await expect(screen).toHaveCount(0);
  const [sent, ...others] = await readFeed(page);
  expect(sent).toMatchObject({ text: 'Doubled with [As][Ad]!', imgUris: [/jpeg$/] });
  expect(others).toHaveLength(before);
});
