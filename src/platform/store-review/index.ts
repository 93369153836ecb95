import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks the system to offer a review of the app. Whether it shows anything is up to the system. */
export async function askForReview(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
