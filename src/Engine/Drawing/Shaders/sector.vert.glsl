// A flat square on the ground for each sector: see GroundSector.cs.
out vec2 aside; // from the middle, turned so that y is ahead
flat out vec4 lengths;
flat out vec4 edges;
flat out vec2 hasEdges;
out vec4 tint; // as its corners are seen

void main()
{
  vec4 middle = quad(0); // w: yaw
  vec4 reach = quad(1); // outer and inner radius, soft edge, whether it is seen through things
  vec4 angles = quad(2); // half of what is open, half of what is cut out of that
  vec4 light = quad(3);
  vec2 corner = quadCorner() * reach.x;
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
