// All shapes beside one another: four seeds of each kind.
in vec2 uv;
out vec4 result;

void main()
{
  ivec2 cell = ivec2(gl_FragCoord.xy) / SHAPE;
  int number = (cell.y - ATLAS / SHAPE) * (ATLAS / SHAPE) + cell.x;
  vec2 p = (mod(gl_FragCoord.xy, float(SHAPE)) - 0.5) / float(SHAPE - 1) * 2.0 - 1.0;
  int kind = number / 4;
  vec4 seen = shape(kind, p, kind == BAR ? 2.0 : (float(number - kind * 4) + 0.5) / 4.0);
  result = vec4(sqrt(seen.rgb) * seen.a, seen.a);
}
