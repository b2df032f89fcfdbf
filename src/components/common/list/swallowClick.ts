/** What lay under the mouse was pulled, not pressed. Phones tell the two apart by themselves. */
export function swallowClick(): void {}
