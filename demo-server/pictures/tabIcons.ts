/** Outlines of the tab bar's icons, 24 × 24. */
const ICONS: Record<string, string> = {
  home: 'M3 11.2 12 4l9 7.2M5.5 9.5V20h4.7v-5.5h3.6V20h4.7V9.5',
  learning:
    'M12 6.5C10 5 7 4.5 3 4.7v13.6c4-.2 7 .3 9 1.8 2-1.5 5-2 9-1.8V4.7c-4-.2-7 .3-9 1.8ZM12 6.5v13.6',
  battle: 'M13.2 3 5 13.8h6L10.2 21 19 10.2h-6.2Z',
  ranking: 'M9 20V8h6v12M3.5 20v-7.5H9M15 11h5.5V20M3 20h18M12 3.2v1.6',
  tools: 'M4 4h6.5v6.5H4ZM13.5 4H20v6.5h-6.5ZM4 13.5h6.5V20H4ZM13.5 13.5H20V20h-6.5Z',
};

export function drawTabIcon(name: string, color: string): string | undefined {
  const path = ICONS[name];
  // The colour comes without "#", which is added below: `ff0044` passes, while `red` or `#ff0044`
  // gives undefined.
  if (!path || !/^[0-9a-f]{6}$/i.test(color)) return undefined;
  // The outline is scaled from 24 to 96, four times, so the stroke is 7.6 pixels wide.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 24 24" fill="none" stroke="#${color}" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`;
}
