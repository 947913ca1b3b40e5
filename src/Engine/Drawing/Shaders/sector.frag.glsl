in vec3 worldPosition;
in vec2 aside;
flat in vec4 lengths;
flat in vec2 opening;
flat in vec4 tint;
out vec4 result;

void main()
{
  float r = length(aside), soft = 0.03; // metres of its straight edges
  float alpha = (1.0 - smoothstep(lengths.x - lengths.z, lengths.x, r)) * smoothstep(lengths.y - soft, lengths.y + soft, r);
  float angle = abs(atan(aside.x, aside.y)), blur = soft / max(r, 0.1);
  if (opening.x < 3.14)
    alpha *= 1.0 - smoothstep(opening.x - blur, opening.x + blur, angle);
  if (opening.y > 0.0)
    alpha *= smoothstep(opening.y - blur, opening.y + blur, angle);
  // A brighter rim just inside the outer edge says where it ends.
  float rim = smoothstep(lengths.x - lengths.z * 1.6, lengths.x - lengths.z, r);
  result = finish(tint.rgb, worldPosition, alpha * tint.a * (1.0 + 2.5 * rim));
}
