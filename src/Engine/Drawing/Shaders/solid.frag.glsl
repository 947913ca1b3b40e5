in vec3 worldPosition;
in vec3 worldNormal;
in vec3 albedo;
in vec3 surface;
#ifdef LOOKS
in float runs;
flat in vec4 rim;
flat in vec4 tint;
flat in vec4 shine;
flat in vec4 cut;
#endif
out vec4 result;

void main()
{
  vec3 n = normalize(worldNormal), paint = albedo;
#ifdef SWAYS
  // Dabs of light and dark, as if the leaves were brushed on.
  vec3 q = worldPosition * 5.0;
  float dab = sin(q.x * 1.3 + sin(q.z * 1.7 + q.y)) * sin(q.y * 1.9 + sin(q.x * 1.1)) * sin(q.z * 1.5 + q.y * 0.7);
  paint *= 1.0 + 0.30 * smoothstep(0.22, 0.34, dab) - 0.22 * smoothstep(0.22, 0.34, -dab);
#endif
#ifdef LOOKS
  if (cut.y == 1.0 && worldPosition.y > cut.x || cut.y == 2.0 && worldPosition.y < cut.x)
    discard;
  if (runs > -50.0)
    paint *= 0.45 + 0.55 * smoothstep(0.18, 0.30, abs(fract(runs) - 0.5) * 2.0 - 0.1);
  paint = mix(paint, vec3(dot(paint, vec3(0.299, 0.587, 0.114)) * 0.8), tint.a) * tint.rgb;
  float edge = 1.0 - max(dot(n, normalize(eye.xyz - worldPosition)), 0.0);
  if (cut.y == 2.0)
  {
    // A ghost of light: bright edges, and lines that climb. Its own paint shimmers through, or nobody knew on snow what it is.
    float line = smoothstep(0.25, 0.75, abs(fract(worldPosition.y * 7.0 - eye.w * 0.6) - 0.5) * 2.0);
    vec3 body = mix(tint.rgb * 0.45, albedo, 0.6) * (0.6 + 0.5 * n.y);
    vec3 ghost = body + tint.rgb * (0.2 * line + 1.3 * edge * edge);
    result = finish(ghost, worldPosition, cut.z * clamp(0.5 + 0.14 * line + 0.5 * edge * edge, 0.0, 1.0));
    return;
  }
#endif
  vec3 colour = shade(paint, worldPosition, n, surface.z, surface.x, 1.0);
#ifdef LOOKS
  colour += albedo * surface.y * 4.0 * shine.a + shine.rgb + rim.rgb * rim.a * edge * edge;
  if (cut.y == 1.0) // still hot where it grows
    colour += vec3(3.0, 1.3, 0.25) * (1.0 - 0.8 * max(n.y, 0.0)) * pow(clamp(1.0 - (cut.x - worldPosition.y) * 6.0, 0.0, 1.0), 2.0);
  result = finish(colour, worldPosition, cut.z);
#else
  result = finish(colour + albedo * surface.y * 4.0, worldPosition, 1.0);
#endif
}
