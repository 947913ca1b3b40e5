in vec3 worldPosition;
in vec3 worldNormal;
in vec3 albedo;
in vec3 surface;
out vec4 result;

void main()
{
  vec3 n = normalize(worldNormal);
  vec3 paint = albedo;
#ifdef SWAYS
  // Dabs of light and dark, as if the leaves were brushed on.
  vec3 q = worldPosition * 5.0;
  float dab = sin(q.x * 1.3 + sin(q.z * 1.7 + q.y)) * sin(q.y * 1.9 + sin(q.x * 1.1)) * sin(q.z * 1.5 + q.y * 0.7);
  paint *= 1.0 + 0.30 * smoothstep(0.22, 0.34, dab) - 0.22 * smoothstep(0.22, 0.34, -dab);
#endif
  vec3 colour = shade(paint, worldPosition, n, surface.z, surface.x, 1.0);
  colour += albedo * surface.y * 4.0;
  result = vec4(haze(colour, worldPosition), 1.0);
}
