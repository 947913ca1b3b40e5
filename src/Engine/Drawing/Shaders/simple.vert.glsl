// As solid.vert, but light is worked out here, at corners: for machines that draw without a graphics card.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 colour;
layout(location = 3) in vec4 material;
out vec3 still; // light that reaches the eye in any case, and what the sun adds
out vec3 sunny;
out vec3 sunPlace;

void main()
{
  vec4 x, y, z;
  vec3 p = place(position, material.x, x, y, z);
  vec3 n = normalize(vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal)));
  vec3 albedo = colour.rgb * colour.rgb;
  illuminate(albedo, p, n, material.w, material.y, 1.0, still, sunny);
  float lost = haze(p);
  still = mix(still + albedo * material.z * 4.0, hazeColour.rgb, lost);
  sunny *= 1.0 - lost;
  sunPlace = placeInSun(p, n);
  gl_Position = viewProjection * vec4(p, 1.0);
}
