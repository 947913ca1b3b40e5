in vec3 still;
in vec3 sunny;
in vec3 sunPlace;
out vec4 result;

void main()
{
  result = vec4(grade(still + sunny * texture(shadowMap, sunPlace)), 1.0);
}
