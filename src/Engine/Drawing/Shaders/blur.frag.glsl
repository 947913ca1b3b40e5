in vec2 uv;
uniform sampler2D picture;
uniform vec2 way;
out vec4 result;
void main()
{
  vec2 px = way / vec2(textureSize(picture, 0));
  vec3 sum = texture(picture, uv).rgb * 0.1964;
  sum += (texture(picture, uv + px * 1.41).rgb + texture(picture, uv - px * 1.41).rgb) * 0.2969;
  sum += (texture(picture, uv + px * 3.29).rgb + texture(picture, uv - px * 3.29).rgb) * 0.1049;
  result = vec4(sum, 1.0);
}
