const idle = { height: 12, width: 12, borderRadius: 24 };
const active = { height: 16, width: 16, borderRadius: 32 };

/** How a step dot changes its size when it becomes the active one and when it ceases to be. */
export const animations = {
  stepper: { fadeIn: { from: idle, to: active }, fadeOut: { from: active, to: idle } },
} as const;
