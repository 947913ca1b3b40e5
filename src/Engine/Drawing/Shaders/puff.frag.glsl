// Draws every kind of Puff.cs from its shape in the atlas. The colour comes out multiplied with its alpha.
in vec2 corner;
in vec2 ink;
flat in float full; // how far a bar is filled
flat in vec4 first; // w: alpha
flat in vec4 second; // w: how much it hides of what is behind
uniform sampler2D atlas;
out vec4 result;

void main()
{
  vec4 seen = texture(atlas, ink);
  seen.rgb /= max(seen.a, 0.001);
  vec3 colour = mix(first.rgb, second.rgb, seen.rgb * seen.rgb * (corner.x < full ? 1.0 : EMPTY));
#ifdef DIRECT
  colour = grade(colour);
#endif
  float alpha = seen.a * first.a;
  result = vec4(colour * alpha, alpha * second.a);
}
