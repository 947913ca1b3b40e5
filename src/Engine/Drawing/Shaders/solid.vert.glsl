// One corner of a copy of a model. With LOOKS the copy shows something differently: see Look.cs and LookTexels.cs.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 colour; // as seen; alpha: part / 255
layout(location = 3) in vec4 material; // bone / 255, gloss, glow, light
layout(location = 4) in float band; // eighths of a band from -16 on; 0 for none
out vec3 worldPosition;
out vec3 worldNormal;
out vec3 albedo;
out vec3 surface; // gloss, glow, light
#ifdef LOOKS
uniform int firstLook;
uniform int texelsPerLook;
out float runs; // place along the bands; -100 where there are none
flat out vec4 rim; // colour and power
flat out vec4 tint; // colour and grey
flat out vec4 shine; // light that it sends out, and the strength of its lamps
flat out vec4 cut; // height in the world, a Cut, alpha
#endif

void main()
{
  vec4 x, y, z;
  worldPosition = place(position, material.x, x, y, z);
  worldNormal = vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal));
  albedo = colour.rgb * colour.rgb;
  surface = material.yzw;
  gl_Position = viewProjection * vec4(worldPosition, 1.0);
#ifdef LOOKS
  int texel = firstLook + gl_InstanceID * texelsPerLook;
  rim = texelFetch(copies, texel);
  tint = texelFetch(copies, texel + 1);
  shine = texelFetch(copies, texel + 2);
  cut = texelFetch(copies, texel + 3);
  runs = band > 0.0 ? band / 8.0 - cut.w : -100.0;
  if (texelsPerLook > 4)
  {
    // Another paint keeps the light and dark places of the old one.
    vec4 paint = texelFetch(copies, texel + 4 + int(colour.a * 255.0 + 0.5));
    if (paint.a > 0.0)
    {
      vec3 other = paint.rgb * dot(colour.rgb, vec3(0.299, 0.587, 0.114));
      albedo = other * other;
      surface.xy = vec2(fract(paint.a), floor(paint.a) / 16.0 - 1.0);
    }
  }
#endif
}
