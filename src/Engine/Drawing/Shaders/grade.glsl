// From linear light to the picture as seen: tone curve, contrast and tint.
vec3 grade(vec3 c)
{
  c *= shadowTint.w;
  // Keeps hues: only the brightest channel is compressed, then very hot light fades to white.
  float peak = max(c.r, max(c.g, c.b)), start = 0.72;
  if (peak > start)
  {
    float room = 1.0 - start, pressed = 1.0 - room * room / (peak + room - start);
    c *= pressed / peak;
    c = mix(vec3(pressed), c, 1.0 / (0.10 * (peak - pressed) + 1.0));
  }
  c = sqrt(max(c, 0.0));
  float grey = dot(c, vec3(0.299, 0.587, 0.114));
  c = mix(vec3(grey), c, 1.10);
  c = mix(c, c * c * (3.0 - 2.0 * c), 0.28);
  return clamp(c * mix(shadowTint.rgb, lightTint.rgb, smoothstep(0.0, 0.8, grey)), 0.0, 1.0);
}
