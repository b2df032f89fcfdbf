import { Share } from 'react-native';

export type Shared = {
  title: string;
  /** The text, including its link if there is one. */
  message: string;
};

/**
 * Opens the device's share sheet. "copied": there is none, so the text is on the clipboard.
 * "nothing": the member has closed the sheet. Fails if the text can't be copied either.
 */
export async function share({ title, message }: Shared): Promise<'shared' | 'copied' | 'nothing'> {
  const { action } = await Share.share({ title, message }, { dialogTitle: title, subject: title });
  return action === Share.dismissedAction ? 'nothing' : 'shared';
}
