import { fullSize, headerHeight, LANDSCAPE, stripHeight } from './geometry';

const phone = { width: 390, height: 844 };
const small = { width: 360, height: 640 };

it.each([
  ['landscape', LANDSCAPE, 422, 320],
  ['square', 1, 422, 320],
  ['four to five', 0.8, 506, 384],
  ['upright', 9 / 16, 591, 448],
])('leaves room for the page under a %s video', (_, ratio, onPhone, onSmall) => {
  expect([headerHeight(phone, ratio), headerHeight(small, ratio)]).toEqual([onPhone, onSmall]);
});

it.each([LANDSCAPE, 1, 0.8, 9 / 16, 0.4])(
  'fills the header with a video of ratio %d, and fits it into the strip',
  (ratio) => {
    for (const window of [phone, small]) {
      const header = {
        width: window.width,
        height: headerHeight(window, ratio),
        strip: stripHeight(window, ratio),
      };
      const { width, height, stripScale } = fullSize(header, ratio);
      expect(width / height).toBeCloseTo(ratio);
      expect(width).toBeGreaterThanOrEqual(header.width);
      expect(height).toBeGreaterThanOrEqual(header.height);
      expect(width * stripScale).toBeLessThanOrEqual(header.width + 0.01);
      expect(height * stripScale).toBeLessThanOrEqual(header.strip + 0.01);
    }
  },
);
