/** An eight-pointed star with one point straight up; `ratio` is inner radius / outer radius. */
export function starPath(cx: number, cy: number, radius: number, ratio = 0.76): string {
  const corners = Array.from({ length: 16 }, (_, i) => {
    const angle = ((i * 22.5 - 90) * Math.PI) / 180;
    const distance = i % 2 ? radius * ratio : radius;
    return `${(cx + distance * Math.cos(angle)).toFixed(2)},${(cy + distance * Math.sin(angle)).toFixed(2)}`;
  });
  return `M${corners.join('L')}Z`;
}
