in vec2 aside;
flat in vec4 lengths;
flat in vec4 edges; // sine and cosine of what is open, and of what is cut out of that
flat in vec2 hasEdges;
in vec4 tint;
out vec4 result;

void main()
{
  float r = length(aside), soft = 0.03; // metres of its straight edges
  float alpha = (1.0 - smoothstep(lengths.x - lengths.z, lengths.x, r)) * smoothstep(lengths.y - soft, lengths.y + soft, r);
  // Metres beyond each straight edge.
  vec2 beyond = abs(aside.x) * edges.yw - aside.y * edges.xz;
  alpha *= 1.0 - hasEdges.x * smoothstep(-soft, soft, beyond.x);
  alpha *= 1.0 - hasEdges.y * (1.0 - smoothstep(-soft, soft, beyond.y));
  // A brighter rim just inside the outer edge says where it ends.
  float rim = smoothstep(lengths.x - lengths.z * 1.6, lengths.x - lengths.z, r);
  result = vec4(tint.rgb, 1.0) * alpha * tint.a * (1.0 + 2.5 * rim);
}
