/** A valid file name that can't point to another folder. */
export function fileName(name: string, ending: string): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what no name may hold
  const plain = name.replace(/[/\\:*?"<>|\s\u0000-\u001f]+/g, ' ').replace(/^[. ]+/, '');
  return `${plain.trim().slice(0, 100) || 'document'}.${ending}`;
}
