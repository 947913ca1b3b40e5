layout(location = 0) in vec3 position;
layout(location = 3) in vec4 material;

void main()
{
  vec4 x, y, z;
  gl_Position = sunView * vec4(place(position, material.x, x, y, z), 1.0);
}
