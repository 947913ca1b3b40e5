// Ambient occlusion between things: compares heights around each pixel, from the depth buffer alone.
in vec2 uv;
uniform sampler2D depth;
uniform float spread; // size of one metre, at one metre distance, in texture units
uniform float aspect;
out vec4 result;

void main()
{
  float here = away(texture(depth, uv).r);
  vec2 slope = vec2(dFdx(here), dFdy(here));
  float angle = 6.2831 * fract(52.9829 * fract(dot(gl_FragCoord.xy, vec2(0.06711, 0.00584))));
  float blocked = 0.0;
  float px = 1.0 / float(textureSize(depth, 0).y);
  for (int i = 0; i < 10; i++)
  {
    float turn = angle + float(i) * 2.39996, reach = (float(i) + 0.6) / 10.0;
    vec2 way = vec2(cos(turn), sin(turn)) * reach * spread / here * 0.55;
    vec2 side = vec2(way.x / aspect, way.y);
    // Symmetric pairs cancel the slope of the surface itself.
    float rise = here - 0.5 * (away(texture(depth, uv + side).r) + away(texture(depth, uv - side).r));
    float one = max(here - away(texture(depth, uv + side).r), here - away(texture(depth, uv - side).r));
    blocked += clamp(rise * 5.0, 0.0, 1.0) * smoothstep(1.6, 0.4, one);
  }
  blocked *= smoothstep(0.0, 0.012, min(uv.y, 1.0 - uv.y)); // nothing is known beyond the rim
  result = vec4(vec3(1.0 - blocked / 10.0 * 0.9), 1.0);
}
