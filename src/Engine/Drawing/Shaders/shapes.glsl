// The shape of every kind of Puff.cs. Alpha: how much it covers; the colours: how far it has gone from its first paint to its second, see puff.vert.glsl.
float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }

float noise(vec2 p)
{
  vec2 i = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
}

// From 1 inside an edge to 0 outside it.
float within(float edge, float soft, float at) { return 1.0 - smoothstep(edge - soft, edge, at); }

vec4 shape(int kind, vec2 p, float seed)
{
  float r = length(p), second = 0.0, alpha = 0.0;
  if (kind == 0) // smoke: lumps that the sun shines on
  {
    float lump = noise(p * 2.6 + seed * 17.0) * 0.30 + noise(p * 5.5 + seed * 31.0) * 0.12;
    vec3 n = normalize(right.xyz * (p.x + lump - 0.2) + up.xyz * (p.y - lump + 0.2) - cross(right.xyz, up.xyz) * sqrt(max(0.0, 1.0 - r * r)));
    return vec4(sunned(n) / 2.0, within(1.02, 0.24, r + lump));
  }
  if (kind == 4) // fire: white core, yellow, orange, red rim
  {
    float heat = 1.0 - r - (noise(p * 2.2 + seed * 23.0) - 0.5) * 0.34;
    vec3 rim = mix(vec3(0.95, 0.13, 0.01), vec3(1.25, 0.42, 0.03), smoothstep(0.10, 0.40, heat));
    return vec4(mix(rim, vec3(1.7, 1.15, 0.30), smoothstep(0.42, 0.80, heat)) / 1.7, smoothstep(0.02, 0.30, heat));
  }
  if (kind == 1) // glow
    alpha = pow(max(0.0, 1.0 - r), 2.0);
  else if (kind == 2) // tracer: a thin tail behind a hot head
  {
    float along = p.y * 0.5 + 0.5, across = abs(p.x) / (0.3 + 0.7 * along);
    alpha = within(1.0, 0.7, across) * within(1.0, 0.25, p.y) * smoothstep(0.0, 0.7, along);
    second = within(0.7, 0.5, across) * smoothstep(0.3, 0.8, along);
  }
  else if (kind == 3) // ring
    alpha = within(0.10, 0.10, abs(r - 0.86));
  else if (kind == 5) // lightning
    alpha = pow(within(1.0, 1.0, abs(p.x)), 2.0);
  else if (kind == 6) // soft blot
    alpha = within(1.0, 0.65, r);
  else if (kind == 7) // muzzle star
  {
    float reach = 0.45 + 0.55 * pow(abs(cos(atan(p.y, p.x) * 2.5 + seed * 6.0)), 3.0);
    alpha = within(reach, reach * 0.45, r);
    second = within(0.42, 0.30, r);
  }
  else if (kind == 8) // marked circle
    alpha = within(1.0, 0.06, r) * (0.16 + 0.84 * smoothstep(0.84, 0.90, r));
  else if (kind == 9) // bar: the seed is its filled part
  {
    vec2 q = abs(p * vec2(6.5, 1.0)) - vec2(5.5, 0.0);
    float d = length(max(q, 0.0)) + min(max(q.x, q.y), 0.0);
    alpha = within(1.0, 0.15, d);
    second = d > 0.58 ? 0.0 : (p.y > 0.05 ? 1.0 : 0.68) * (p.x * 0.5 + 0.5 < seed ? 1.0 : EMPTY);
  }
  else if (kind == 10) // sparkle
  {
    float d = pow(abs(p.x), 0.55) + pow(abs(p.y), 0.55);
    alpha = within(1.0, 0.35, d);
    second = within(0.62, 0.4, d);
  }
  else if (kind == 11) // plus
  {
    vec2 q = abs(p);
    float d = min(max(q.x - 0.9, q.y - 0.30), max(q.y - 0.9, q.x - 0.30));
    alpha = within(0.06, 0.10, d);
    second = smoothstep(-0.10, -0.02, d);
  }
  else if (kind == 12) // chip
  {
    vec2 q = abs(p) - 0.62;
    alpha = within(0.34, 0.10, length(max(q, 0.0)) + min(max(q.x, q.y), 0.0));
  }
  else if (kind == 13) // bubble
  {
    float rim = smoothstep(0.55, 0.95, r);
    second = within(0.26, 0.12, length(p - vec2(-0.35, 0.38)));
    alpha = within(1.0, 0.08, r) * (0.35 + 0.65 * max(rim, second));
  }
  else if (kind == 14) // flake
  {
    float arm = abs(sin(atan(p.y, p.x) * 3.0));
    alpha = max(within(0.45, 0.3, r), within(0.30, 0.20, arm * r) * within(1.0, 0.1, r));
  }
  else if (kind == 15) // arrow head
  {
    float d = abs(p.y + abs(p.x) * 0.9 - 0.35) - 0.30;
    alpha = within(0.06, 0.10, max(d, abs(p.x) - 0.85));
    second = within(0.0, 0.3, d) * 0.5;
  }
  else // ribbon
    alpha = within(1.0, 0.5, abs(p.x));
  return vec4(vec3(second), alpha);
}
