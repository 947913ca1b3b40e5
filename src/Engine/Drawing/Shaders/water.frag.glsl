// Lakes and rivers: deep and shallow, a web of light on the bottom, and foam that runs up the shore.
in vec3 worldPosition;
in vec3 worldNormal;
in vec3 albedo;
in vec3 surface; // y: half the depth
uniform vec4 shallow; // as seen; w: how far it is frozen
uniform vec4 deep;
uniform sampler2D depth; // of all that is solid
uniform float knowsDepth;
out vec4 result;

float hash(vec2 p) // without a sine, which costs a processor more than all the rest
{
  vec3 q = fract(p.xyx * 0.1031);
  q += dot(q, q.yzx + 33.33);
  return fract((q.x + q.y) * q.z);
}

float noise(vec2 p)
{
  vec2 i = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
}

void main()
{
  vec2 p = worldPosition.xz;
  float frozen = shallow.w, deepness = surface.y * 2.0, seconds = walker.w;
  float drift = seconds * 0.35 * (1.0 - frozen);
  float a = noise(p * 1.1 + vec2(0.0, drift)), b = noise(p * 2.3 - vec2(drift, drift * 0.6));
  vec3 n = normalize(vec3((a - 0.5) * 0.30, 1.0, (b - 0.5) * 0.30));
  vec3 colour = mix(shallow.rgb * shallow.rgb, deep.rgb * deep.rgb, smoothstep(0.05, 1.1, deepness));
  float web = 1.0 - smoothstep(0.0, 0.07, abs(a - b));
  colour += web * 0.10 * (1.0 - 0.6 * smoothstep(0.2, 1.2, deepness));
  float foam = 0.0;
  if (deepness < 0.42)
  {
    float wave = 0.5 + 0.5 * sin(deepness * 22.0 - seconds * 1.6 + a * 4.0);
    foam = 1.0 - smoothstep(0.08, 0.13, deepness + (b - 0.5) * 0.08);
    foam = max(foam, smoothstep(0.72, 0.9, wave) * (1.0 - smoothstep(0.16, 0.42, deepness)) * 0.7 * (1.0 - frozen));
  }
  if (knowsDepth > 0.0)
  {
    // A ring round whatever stands in the water.
    float behind = away(texelFetch(depth, ivec2(gl_FragCoord.xy), 0).r) - away(gl_FragCoord.z);
    foam = max(foam, (1.0 - smoothstep(0.10, 0.22, behind + (b - 0.5) * 0.16)) * (1.0 - frozen));
  }
  colour = mix(colour, vec3(0.95, 0.98, 1.0), foam * (1.0 - frozen * 0.5));
  colour = shade(colour, worldPosition, n, 1.0, 0.85, 0.2);
  result = finish(colour, worldPosition, mix(0.80, 1.0, max(foam, smoothstep(0.1, 0.9, deepness))));
}
