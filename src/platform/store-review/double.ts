/** How often the player was asked; `fails` makes the next request fail. */
export const reviews = { asked: 0, fails: false };

export async function askForReview(): Promise<void> {
  reviews.asked += 1;
  if (reviews.fails) throw new Error('no store');
}
