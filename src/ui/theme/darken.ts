/** Lowers the HSL lightness of a #rgb or #rrggbb colour by `points` of a hundred. */
export function darken(color: string, points: number): string {
  const digits =
    color.length === 4 ? [...color.slice(1)].map((digit) => digit + digit).join('') : color.slice(1);
  const [red = 0, green = 0, blue = 0] = [0, 2, 4].map(
    (at) => Number.parseInt(digits.slice(at, at + 2), 16) / 255,
  );
  const max = Math.max(red, green, blue);
  const min = Math.min(red, green, blue);
  const range = max - min;
  const light = (max + min) / 2;
  const full = range === 0 ? 0 : range / (1 - Math.abs(2 * light - 1));
  const hue =
    range === 0
      ? 0
      : max === red
        ? ((green - blue) / range + 6) % 6
        : max === green
          ? (blue - red) / range + 2
          : (red - green) / range + 4;

  const saturation = Math.trunc(full * 1e4) / 1e4;
  const lightness = Math.trunc(Math.max(0, light - points / 100) * 1e4) / 1e4;
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (from: number) => {
    const step = (from + hue * 2) % 12;
    return Math.round(255 * (lightness - reach * Math.max(-1, Math.min(step - 3, 9 - step, 1))));
  };
  return `rgb(${channel(0)}, ${channel(8)}, ${channel(4)})`;
}
