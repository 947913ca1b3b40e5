// A flat square on the ground for each sector: see GroundSector.cs.
layout(location = 0) in vec4 middle; // w: yaw
layout(location = 1) in vec4 reach; // outer and inner radius, soft edge, whether it is seen through things
layout(location = 2) in vec4 angles; // half of what is open, half of what is cut out of that
layout(location = 3) in vec4 light;
out vec2 aside; // from the middle, turned so that y is ahead
flat out vec4 lengths;
flat out vec4 edges;
flat out vec2 hasEdges;
out vec4 tint; // as its corners are seen

void main()
{
  vec2 corner = (vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0) * reach.x;
  vec3 worldPosition = middle.xyz + vec3(corner.x, 0.05, corner.y);
  float s = sin(middle.w), c = cos(middle.w);
  aside = vec2(corner.x * c - corner.y * s, corner.x * s + corner.y * c);
  lengths = reach;
  edges = vec4(sin(angles.x), cos(angles.x), sin(angles.y), cos(angles.y));
  hasEdges = vec2(angles.x < 3.14, angles.y > 0.0);
  tint = vec4(finish(light.rgb, worldPosition, 1.0).rgb, light.a);
  gl_Position = viewProjection * vec4(worldPosition, 1.0);
  if (reach.w > 0.5)
    gl_Position.z = -0.999 * gl_Position.w;
}
