// Adds the glow of bright things, grades the picture and darkens its corners a little.
in vec2 uv;
uniform sampler2D picture;
uniform sampler2D glow;
uniform sampler2D wideGlow;
out vec4 result;

void main()
{
  vec4 drawn = texelFetch(picture, ivec2(gl_FragCoord.xy), 0);
  vec3 colour = grade(drawn.rgb + texture(glow, uv).rgb * 0.32 + texture(wideGlow, uv).rgb * 0.26);
  vec2 aside = uv - 0.5;
  result = vec4(colour * (1.0 - dot(aside, aside) * 0.30), drawn.a);
}
