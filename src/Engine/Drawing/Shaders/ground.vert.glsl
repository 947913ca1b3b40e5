// Ground and water: one mesh that stands where it was built.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 colour; // as seen
layout(location = 3) in vec4 material; // bone / 255, gloss, glow, light
out vec3 worldPosition;
out vec3 worldNormal;
out vec3 albedo;
out vec3 surface; // place beyond the battlefield, glow (of water: half its depth), light
#ifdef SIMPLE
// As in light.glsl, but worked out here: for machines that draw without a graphics card.
out vec3 sunPlace;
out vec3 skyLight;
out vec4 sunLight; // w: how much is lost in the haze
#endif

void main()
{
  worldPosition = position;
  worldNormal = normal;
  albedo = colour.rgb * colour.rgb;
  surface = material.yzw;
#ifdef SIMPLE
  sunPlace = placeInSun(position, normal);
  skyLight = mix(groundColour.rgb, skyColour.rgb, normal.y * 0.5 + 0.5);
  sunLight = vec4(sunColour.rgb * clamp(dot(normal, sun.xyz) * 0.88 + 0.12, 0.0, 1.0), haze(position));
#endif
  gl_Position = viewProjection * vec4(position, 1.0);
}
