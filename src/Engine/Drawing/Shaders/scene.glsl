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
