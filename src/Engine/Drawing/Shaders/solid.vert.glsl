layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 colour; // as seen; alpha: part / 255
layout(location = 3) in vec4 material; // bone / 255, gloss, glow, light
out vec3 worldPosition;
out vec3 worldNormal;
out vec3 albedo;
out vec3 surface; // gloss, glow, light

void main()
{
  vec4 x, y, z;
  worldPosition = place(position, material.x, x, y, z);
  worldNormal = vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal));
  albedo = colour.rgb * colour.rgb;
  surface = material.yzw;
  gl_Position = viewProjection * vec4(worldPosition, 1.0);
}
