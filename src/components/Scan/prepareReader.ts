/** Phones read barcodes by themselves. */
export async function prepareReader(): Promise<void> {}
