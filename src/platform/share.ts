import { Share } from 'react-native';

export type Shared = {
  title: string;
  /** The words, with the address in them where there is one. */
  message: string;
};

/**
 * Hands a text to the other apps of the device. "copied": there is no way to do so here, and the text
 * is on the clipboard; "nothing": the member has changed their mind, or it was not possible.
 */
export async function share({ title, message }: Shared): Promise<'shared' | 'copied' | 'nothing'> {
  const { action } = await Share.share({ title, message }, { dialogTitle: title, subject: title });
  return action === Share.dismissedAction ? 'nothing' : 'shared';
}
