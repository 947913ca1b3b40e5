// What puffs are painted with. The sizes of the atlas come from CardAtlas.cs.
const int BAR = 9, SHEET = 17; // kinds that need more than a shape
const float EMPTY = 0.08; // how much paint is left in the empty part of a bar

// Light on something soft that looks this way.
vec3 sunned(vec3 n)
{
  return groundColour.rgb * 0.9 + skyColour.rgb * (0.55 + 0.45 * n.y) + sunColour.rgb * clamp(dot(n, sun.xyz) * 0.7 + 0.3, 0.0, 1.0);
}
