// Where a copy's bones put a corner. Each bone takes three texels, the columns of its matrix.
uniform samplerBuffer copies;
#ifdef SINGLES
// Many models with one copy each: the first texels say for each model where that copy is, and how it sways.
layout(location = 5) in float number;
#else
uniform int firstTexel;
uniform int texelsPerCopy;
uniform float sway;
#endif

vec3 place(vec3 position, float bone, out vec4 x, out vec4 y, out vec4 z)
{
#ifdef SINGLES
  vec4 model = texelFetch(copies, int(number));
  int texel = int(model.x);
  float sway = model.y;
#else
  int texel = firstTexel + gl_InstanceID * texelsPerCopy;
#endif
  texel += int(bone * 255.0 + 0.5) * 3;
  x = texelFetch(copies, texel);
  y = texelFetch(copies, texel + 1);
  z = texelFetch(copies, texel + 2);
  vec4 p = vec4(position, 1.0);
  vec3 at = vec3(dot(x, p), dot(y, p), dot(z, p));
#ifdef SWAYS
  // The wind bends what is high; grass also gives way to who walks there.
  at.xz += sway * position.y * position.y * 0.02 * vec2(sin(eye.w * 1.7 + x.w * 0.8 + z.w), cos(eye.w * 1.3 + z.w * 0.7));
  vec2 aside = at.xz - walker.xz;
  at.xz += aside * (1.0 - smoothstep(0.2, 0.9, length(aside))) * clamp(sway * 0.3 - 1.0, 0.0, 1.0) * position.y;
#endif
  return at;
}
