// What all programs know about the picture in the making. The order is that of SceneValues.cs.
layout(std140) uniform Scene
{
  mat4 viewProjection;
  mat4 sunView;
  vec4 eye; // w: seconds
  vec4 right; // of the camera
  vec4 up;
  vec4 sun; // towards it
  vec4 sunColour;
  vec4 skyColour;
  vec4 groundColour;
  vec4 rimColour;
  vec4 hazeColour;
  vec4 ranges; // haze from, haze to, near plane, far plane
  vec4 walker; // xyz: where grass gives way; w: seconds of the water
  vec4 shadowTint; // w: exposure
  vec4 lightTint;
};

// Metres from the camera's plane, from a depth between 0 and 1.
float away(float depth)
{
  float z = depth * 2.0 - 1.0;
  return 2.0 * ranges.z * ranges.w / (ranges.w + ranges.z - z * (ranges.w - ranges.z));
}
