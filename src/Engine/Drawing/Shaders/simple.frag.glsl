in vec3 shaded;
in vec3 sunlit;
in vec3 sunPlace;
out vec4 result;

void main()
{
  result = vec4(mix(shaded, sunlit, texture(shadowMap, sunPlace)), 1.0);
}
