in vec2 uv;
uniform sampler2D picture;
out vec4 result;
void main()
{
  vec2 px = 1.0 / vec2(textureSize(picture, 0));
  vec3 sum = vec3(0.0);
  for (int i = 0; i < 4; i++)
  {
    vec3 c = min(texture(picture, uv + px * (vec2(float(i & 1), float(i >> 1)) * 2.0 - 1.0)).rgb, vec3(6.0));
    sum += c * smoothstep(0.95, 1.7, max(c.r, max(c.g, c.b)));
  }
  result = vec4(sum * 0.25, 1.0);
}
