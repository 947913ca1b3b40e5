// Paints the ground by rules from a coarse map of distances and a fine one of dabs, so that edges stay crisp however near one looks.
in vec3 worldPosition;
in vec3 worldNormal;
in vec3 albedo; // bare rock or earth, for steep places
in vec3 surface;
#ifdef SIMPLE
in vec3 sunPlace;
in vec3 skyLight;
in vec4 sunLight; // w: how much is lost in the haze
#endif
uniform sampler2D map; // road, shore, tone, light
uniform sampler2D dabs; // grass, road, rock, grain
uniform vec4 area; // west, south, width, depth
uniform vec4 paints[7]; // grass, its light and dark; road, its light and its edge; shore: as seen
out vec4 result;

const float REACH = 1.6;
const float DAB_SPAN = 16.0;

// Grows from 0 at the first edge to 1 at the second, which may be the smaller one.
float ramp(float from, float to, float value) { return smoothstep(0.0, 1.0, (value - from) / (to - from)); }

vec3 grass(float tone, float dab)
{
  vec3 colour = mix(paints[0].rgb, tone > 0.0 ? paints[1].rgb : paints[2].rgb, abs(tone));
  return mix(colour, dab > 0.0 ? paints[1].rgb : paints[2].rgb, abs(dab) * 0.45);
}

vec3 road(float edge, float tone, float ruts)
{
  float worn = ramp(-0.5, -1.3, edge) * (0.75 + 0.5 * tone);
  vec3 colour = mix(paints[3].rgb, paints[4].rgb, clamp(worn, 0.0, 1.0));
  colour = ruts > 0.0 ? mix(colour, paints[4].rgb * 0.7 + 0.3, ruts) : colour * (1.0 + 0.30 * ruts);
  return mix(colour, paints[5].rgb, ramp(-0.34, -0.04, edge) * 0.75);
}

void main()
{
  vec2 at = (worldPosition.xz - area.xy) / area.zw, near = 0.15 / area.zw;
  vec4 here = texture(map, at);
  vec4 dab = texture(dabs, worldPosition.xz / DAB_SPAN);
  float edge = (here.r * 2.0 - 1.0) * REACH, shore = (here.g * 2.0 - 1.0) * REACH + (dab.a - 0.5) * 0.12, tone = here.b * 2.0 - 1.0;

  // The grass stands a little higher than the road: its rim is light where it looks to the sun, and dark on the other side.
  vec2 slope = vec2(texture(map, at + vec2(near.x, 0.0)).r, texture(map, at + vec2(0.0, near.y)).r) - here.r;
  float lit = dot(slope, -normalize(sun.xz)) / max(length(slope), 1e-4);
  vec3 colour = mix(road(edge, tone, dab.g * 2.0 - 1.0), grass(tone, dab.r * 2.0 - 1.0), ramp(-0.03, 0.03, edge));
  float rim = ramp(0.0, 0.04, edge) * ramp(0.16, 0.07, edge);
  colour = mix(colour, paints[1].rgb * 0.88 + 0.12, rim * (0.55 + 0.4 * lit));
  colour *= 1.0 - 0.22 * ramp(-0.22, -0.02, edge) * ramp(0.03, -0.01, edge) * (0.5 - 0.5 * lit);

  colour = mix(colour, mix(paints[5].rgb, paints[6].rgb, 0.45), ramp(1.06, 1.0, shore));
  colour = mix(colour, paints[6].rgb, ramp(0.98, 0.90, shore));
  colour = mix(colour, paints[6].rgb * 0.78, ramp(0.42, 0.25, shore));
  colour *= 0.985 + 0.03 * dab.a;

  vec3 n = normalize(worldNormal);
  float steep = smoothstep(0.86, 0.70, n.y);
  colour = mix(colour * colour, albedo * (0.75 + 0.5 * dab.b), steep);
  float beyond = ramp(-0.1, 0.3, (surface.x * 2.0 - 1.0) * REACH); // where nobody fights, colours are quieter
  colour = mix(colour, vec3(dot(colour, vec3(0.3, 0.59, 0.11))), 0.2 * beyond) * (1.0 - 0.19 * beyond);
  float open = here.a * surface.z;
#ifdef SIMPLE
  vec3 light = skyLight * open * mix(colour * 0.55 + 0.04, vec3(1.0), open) + sunLight.rgb * mix(0.6, 1.0, open) * texture(shadowMap, sunPlace);
  result = vec4(grade(mix(colour * light, hazeColour.rgb, sunLight.w)), 1.0);
#else
  colour = shade(colour, worldPosition, n, open, 0.0, 0.25);
  result = finish(colour, worldPosition, 1.0);
#endif
}
