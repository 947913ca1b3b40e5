in vec2 uv;
uniform sampler2D picture;
out vec4 result;
void main()
{
  vec2 px = 1.0 / vec2(textureSize(picture, 0));
  float open = 0.0;
  for (int i = 0; i < 4; i++) open += texture(picture, uv + px * (vec2(float(i & 1), float(i >> 1)) * 2.0 - 1.0)).r;
  open *= 0.25;
  result = vec4(mix(vec3(0.26, 0.18, 0.30), vec3(1.0), open), 1.0);
}
