// Softens stair-steps along edges, found by comparing the brightness of neighbours.
// Letters, signs and smoke have left an alpha below 1. They are smooth, and small letters would lose their form.
in vec2 uv;
uniform sampler2D picture;
out vec4 result;

float brightness(vec2 at) { return dot(texture(picture, at).rgb, vec3(0.299, 0.587, 0.114)); }

void main()
{
  vec2 px = 1.0 / vec2(textureSize(picture, 0));
  vec4 drawn = texture(picture, uv);
  vec3 m = drawn.rgb;
  if (drawn.a < 0.8) { result = vec4(m, 1.0); return; }
  float here = dot(m, vec3(0.299, 0.587, 0.114));
  float nw = brightness(uv + px * vec2(-1, -1)), ne = brightness(uv + px * vec2(1, -1));
  float sw = brightness(uv + px * vec2(-1, 1)), se = brightness(uv + px * vec2(1, 1));
  float low = min(here, min(min(nw, ne), min(sw, se))), high = max(here, max(max(nw, ne), max(sw, se)));
  if (high - low < max(0.04, high * 0.10)) { result = vec4(m, 1.0); return; }
  vec2 way = vec2((sw + se) - (nw + ne), (nw + sw) - (ne + se));
  float ease = max((nw + ne + sw + se) * 0.03, 0.008);
  way = clamp(way / (min(abs(way.x), abs(way.y)) + ease), -8.0, 8.0) * px;
  vec3 a = 0.5 * (texture(picture, uv - way / 6.0).rgb + texture(picture, uv + way / 6.0).rgb);
  vec3 b = a * 0.5 + 0.25 * (texture(picture, uv - way * 0.5).rgb + texture(picture, uv + way * 0.5).rgb);
  float l = dot(b, vec3(0.299, 0.587, 0.114));
  result = vec4(l < low || l > high ? a : b, 1.0);
}
