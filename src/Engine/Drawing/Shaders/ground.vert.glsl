// Ground and water: one mesh that stands where it was built.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 colour; // as seen
layout(location = 3) in vec4 material; // bone / 255, gloss, glow, light
out vec3 worldPosition;
out vec3 worldNormal;
out vec3 albedo;
out vec3 surface; // gloss, glow (of water: half its depth), light

void main()
{
  worldPosition = position;
  worldNormal = normal;
  albedo = colour.rgb * colour.rgb;
  surface = material.yzw;
  gl_Position = viewProjection * vec4(position, 1.0);
}
