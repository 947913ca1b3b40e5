// Shared by everything that is lit: one warm sun with a soft shadow, light from sky and ground, rim, haze.
uniform sampler2DShadow shadowMap;

// Where a surface lies in the shadow map.
vec3 placeInSun(vec3 p, vec3 n) { return (sunView * vec4(p + n * 0.05, 1.0)).xyz * 0.5 + vec3(0.5, 0.5, 0.4988); }

float sunlight(vec3 p, vec3 n)
{
  vec3 at = placeInSun(p, n);
  if (any(greaterThan(abs(at - 0.5), vec3(0.499))))
    return 1.0;
#ifdef SOFT_SHADOWS
  float s = 1.35 / float(textureSize(shadowMap, 0).x);
  return (texture(shadowMap, at + vec3(0.97 * s, 0.26 * s, 0.0)) + texture(shadowMap, at + vec3(-0.71 * s, 0.71 * s, 0.0))
    + texture(shadowMap, at + vec3(-0.26 * s, -0.97 * s, 0.0))) / 3.0;
#else
  return texture(shadowMap, at);
#endif
}

// Light that falls on a surface in any case, and what the sun adds where no shadow lies.
void illuminate(vec3 albedo, vec3 p, vec3 n, float open, float gloss, float rim, out vec3 still, out vec3 sunny)
{
  vec3 v = normalize(eye.xyz - p);
  float direct = clamp(dot(n, sun.xyz) * 0.88 + 0.12, 0.0, 1.0);
  vec3 sky = mix(groundColour.rgb, skyColour.rgb, n.y * 0.5 + 0.5);
  // Crevices keep a little of the surface's own colour, which reads as light bouncing inside.
  vec3 crevice = mix(albedo * 0.55 + 0.04, vec3(1.0), open);
  float edge = 1.0 - max(dot(n, v), 0.0);
  still = albedo * sky * crevice * open + rimColour.rgb * rim * edge * edge * edge * open * (0.35 + 0.65 * max(n.y, 0.0));
  // A broad, faint reflection of the sky makes painted tin and plastic look like toys.
  still += skyColour.rgb * gloss * 0.35 * edge * edge * open;
  float shine = pow(max(dot(n, normalize(v + sun.xyz)), 0.0), mix(12.0, 90.0, gloss));
  sunny = sunColour.rgb * direct * (albedo * mix(0.6, 1.0, open) + shine * gloss * 1.3);
}

vec3 shade(vec3 albedo, vec3 p, vec3 n, float open, float gloss, float rim)
{
  vec3 still, sunny;
  illuminate(albedo, p, n, open, gloss, rim, still, sunny);
  return still + sunny * sunlight(p, n);
}

// How much of a far thing is lost in the haze.
float haze(vec3 p)
{
  float far = clamp((distance(eye.xyz, p) - ranges.x) / (ranges.y - ranges.x), 0.0, 1.0);
  return far * far * 0.62;
}

// What a program hands over: its light through the haze, multiplied with its alpha. Without later passes it is graded at once.
vec4 finish(vec3 colour, vec3 p, float alpha)
{
  colour = mix(colour, hazeColour.rgb, haze(p));
#ifdef DIRECT
  colour = grade(colour);
#endif
  return vec4(colour * alpha, alpha);
}
