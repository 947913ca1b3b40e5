// Draws every kind of Puff.cs. The colour comes out multiplied with its alpha.
in vec2 corner;
in vec2 ink;
flat in vec2 form; // kind, seed
flat in vec4 first; // w: alpha
flat in vec4 second; // w: how much it hides of what is behind
uniform sampler2D atlas;
out vec4 result;

void main()
{
  int kind = int(form.x + 0.5);
  vec4 seen;
  if (kind == SHEET)
  {
    seen = texture(atlas, ink);
    seen.rgb /= max(seen.a, 0.001);
    seen.rgb *= seen.rgb;
  }
  else
    seen = shape(kind, corner, form.y);
  vec3 colour = mix(first.rgb, second.rgb, seen.rgb);
#ifdef DIRECT
  colour = grade(colour);
#endif
  float alpha = seen.a * first.a;
  result = vec4(colour * alpha, alpha * second.a);
}
