// Draws every kind of Puff.cs. The colour comes out multiplied with its alpha; "solid" says how much it hides of what is behind.
in vec3 worldPosition;
in vec2 corner;
flat in vec2 form;
in vec4 tint;
uniform sampler2D atlas;
uniform samplerBuffer cells;
out vec4 result;

float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }

float noise(vec2 p)
{
  vec2 i = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
}

// From 1 inside an edge to 0 outside it.
float within(float edge, float soft, float at) { return 1.0 - smoothstep(edge - soft, edge, at); }

vec3 sunned(vec3 colour, vec3 n)
{
  return colour * (groundColour.rgb * 0.9 + skyColour.rgb * (0.55 + 0.45 * n.y) + sunColour.rgb * clamp(dot(n, sun.xyz) * 0.7 + 0.3, 0.0, 1.0));
}

void main()
{
  vec2 p = corner;
  int kind = int(form.x + 0.5);
  float r = length(p), seed = form.y, alpha = 0.0, solid = 1.0;
  vec3 colour = tint.rgb;
  if (kind == 0) // smoke
  {
    float lump = noise(p * 2.6 + seed * 17.0) * 0.30 + noise(p * 5.5 + seed * 31.0) * 0.12;
    alpha = within(1.02, 0.24, r + lump);
    vec3 n = right.xyz * (p.x + lump - 0.2) + up.xyz * (p.y - lump + 0.2) - cross(right.xyz, up.xyz) * sqrt(max(0.0, 1.0 - r * r));
    colour = sunned(colour, normalize(n));
  }
  else if (kind == 1) // glow
  {
    alpha = pow(max(0.0, 1.0 - r), 2.0);
    solid = 0.0;
  }
  else if (kind == 2) // tracer: a thin tail behind a hot head
  {
    float along = p.y * 0.5 + 0.5, across = abs(p.x) / (0.3 + 0.7 * along);
    alpha = within(1.0, 0.7, across) * within(1.0, 0.25, p.y) * smoothstep(0.0, 0.7, along);
    float light = max(max(colour.r, colour.g), max(colour.b, 0.001));
    colour = mix(colour, pow(colour / light, vec3(0.4)) * light * 1.3, within(0.7, 0.5, across) * smoothstep(0.3, 0.8, along));
    solid = 0.95;
  }
  else if (kind == 3) // ring
  {
    alpha = within(0.10, 0.10, abs(r - 0.86));
    solid = 0.6;
  }
  else if (kind == 4) // fire: white core, yellow, orange, red rim
  {
    float heat = 1.0 - r - (noise(p * 2.2 + seed * 23.0) - 0.5) * 0.34;
    alpha = smoothstep(0.02, 0.30, heat);
    vec3 rim = mix(vec3(0.95, 0.13, 0.01), vec3(1.25, 0.42, 0.03), smoothstep(0.10, 0.40, heat));
    colour *= mix(rim, vec3(1.7, 1.15, 0.30), smoothstep(0.42, 0.80, heat));
    solid = 0.95;
  }
  else if (kind == 5) // lightning
  {
    alpha = within(1.0, 1.0, abs(p.x));
    alpha *= alpha;
    solid = 0.0;
  }
  else if (kind == 6) // soft blot
    alpha = within(1.0, 0.65, r);
  else if (kind == 7) // muzzle star
  {
    float reach = 0.45 + 0.55 * pow(abs(cos(atan(p.y, p.x) * 2.5 + seed * 6.0)), 3.0);
    alpha = within(reach, reach * 0.45, r);
    colour = mix(colour, vec3(2.4, 2.1, 1.3), within(0.42, 0.30, r));
    solid = 0.95;
  }
  else if (kind == 8) // marked circle
  {
    alpha = within(1.0, 0.06, r) * (0.16 + 0.84 * smoothstep(0.84, 0.90, r));
    solid = 0.9;
  }
  else if (kind == 9) // bar: the seed is its filled part
  {
    vec2 q = abs(p * vec2(6.5, 1.0)) - vec2(5.5, 0.0);
    float d = length(max(q, 0.0)) + min(max(q.x, q.y), 0.0);
    alpha = within(1.0, 0.15, d);
    bool full = p.x * 0.5 + 0.5 < seed;
    colour = d > 0.58 ? vec3(0.02, 0.02, 0.04) : full ? colour * (p.y > 0.05 ? 1.25 : 0.85) : vec3(0.10, 0.08, 0.12);
  }
  else if (kind == 10) // sparkle
  {
    float d = pow(abs(p.x), 0.55) + pow(abs(p.y), 0.55);
    alpha = within(1.0, 0.35, d);
    colour = mix(colour, vec3(2.0), within(0.62, 0.4, d));
    solid = 0.9;
  }
  else if (kind == 11) // plus
  {
    vec2 q = abs(p);
    float d = min(max(q.x - 0.9, q.y - 0.30), max(q.y - 0.9, q.x - 0.30));
    alpha = within(0.06, 0.10, d);
    colour = mix(colour, colour * 0.45, smoothstep(-0.10, -0.02, d));
  }
  else if (kind == 12) // chip
  {
    vec2 q = abs(p) - 0.62;
    alpha = within(0.34, 0.10, length(max(q, 0.0)) + min(max(q.x, q.y), 0.0));
    colour = sunned(colour, gl_FrontFacing ? vec3(0.0, 1.0, 0.0) : vec3(0.3, -0.2, 0.0)) * (0.9 + 0.2 * hash(vec2(seed)));
  }
  else if (kind == 13) // bubble
  {
    float rim = smoothstep(0.55, 0.95, r), spot = within(0.26, 0.12, length(p - vec2(-0.35, 0.38)));
    alpha = within(1.0, 0.08, r) * (0.35 + 0.65 * max(rim, spot));
    colour = mix(colour * (0.7 + 0.6 * rim), vec3(1.6), spot);
    solid = 0.9;
  }
  else if (kind == 14) // flake
  {
    float arm = abs(sin(atan(p.y, p.x) * 3.0));
    alpha = max(within(0.45, 0.3, r), within(0.30, 0.20, arm * r) * within(1.0, 0.1, r));
    solid = 0.9;
  }
  else if (kind == 15) // arrow head
  {
    float d = abs(p.y + abs(p.x) * 0.9 - 0.35) - 0.30;
    alpha = within(0.06, 0.10, max(d, abs(p.x) - 0.85));
    colour = mix(colour, vec3(1.5), within(0.0, 0.3, d) * 0.5);
    solid = 0.9;
  }
  else if (kind == 16) // ribbon
    alpha = within(1.0, 0.5, abs(p.x));
  else // a cell of the atlas
  {
    int cell = int(seed);
    vec4 room = texelFetch(cells, cell); // left, top, right, bottom
    vec2 at = vec2(p.x, -p.y) * 0.5 + 0.5;
    vec4 ink = texture(atlas, mix(room.xy, room.zw, at)) * step((seed - float(cell)) / 0.99, at.y);
    alpha = ink.a;
    ink.rgb /= max(ink.a, 0.001);
    colour *= ink.rgb * ink.rgb;
  }
  alpha *= tint.a;
#ifdef DIRECT
  colour = grade(colour);
#endif
  result = vec4(colour * alpha, alpha * solid);
}
