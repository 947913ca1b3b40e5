// All shapes beside one another: a row with many seeds for smoke, for fire and for muzzle stars, and a row for all others. See puff.vert.glsl.
in vec2 uv;
out vec4 result;

void main()
{
  ivec2 cell = ivec2(gl_FragCoord.xy) / SHAPE;
  int row = cell.y - ATLAS / SHAPE, kind = row == 0 ? 0 : row == 1 ? 4 : row == 2 ? 7 : cell.x == 0 ? 16 : cell.x;
  vec2 p = (mod(gl_FragCoord.xy, float(SHAPE)) - 0.5) / float(SHAPE - 1) * 2.0 - 1.0;
  vec4 seen = shape(kind, p, kind == BAR ? 2.0 : (float(cell.x) + 0.5) / 16.0);
  result = vec4(sqrt(seen.rgb) * seen.a, seen.a);
}
