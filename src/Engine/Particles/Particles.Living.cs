/*
 * Keeps the living particles in the first count slots of one array, in no lasting order. Bear
 * appends new ones and draws their constants, with Place giving offset and direction; Bury removes
 * those whose age has reached their life, and Vanish empties the lot. Nothing here moves a
 * particle: FrameStep advances elapsed, and age is elapsed minus BornAt. Births also push quietAt
 * forward, which holds IsPlaying true after emission ends.
 */
namespace Engine;

/// <summary>The living particles. Each remembers only its birth; where it is and how it looks follows from its age.</summary>
public sealed partial class Particles
{
    private struct Particle
    {
        public float BornAt, Life, Size, Turn, Spin, Seed;

        /// <summary>From the node's place if it follows the node, else from the world's origin.</summary>
        public Vector3 Start;
        public Vector3 Velocity;
    }

    private Particle[] living = [];
    private int count;
    private float scale = 1;

    internal bool IsSeen => count > 0;

    /// <summary>Births are spread over the last seconds and the way that the node went in them.</summary>
    private void Bear(int births, float seconds)
    {
        if (births <= 0)
            return;
        quietAt = MathF.Max(quietAt, elapsed + Recipe.Life.High);
        // Grows at least twofold, up to Most: 8 full slots and 3 births give 16. Most can be
        // lowered later without shrinking the array, so the loop checks both limits. Births beyond
        // them are dropped, not owed.
        if (count + births > living.Length && living.Length < Most)
            Array.Resize(ref living, Math.Min(Most, Math.Max(count + births, living.Length * 2)));
        // One value for the whole system: Fly reads it for drift, gravity and sway of older
        // particles too, while size and velocity keep the scale of their birth.
        scale = Node.WorldScale.X;
        var position = Node.Position;
        var rotation = Node.Rotation;
        for (var i = 0; i < births && count < Math.Min(Most, living.Length); i++)
        {
            // Middles of equal slices: 4 births get 0.125, 0.375, 0.625 and 0.875 of the time and
            // way. With 0 seconds they are all born now, at the present position.
            var share = (i + 0.5f) / births;
            var (offset, direction) = Place(Dice.Looks);
            offset = Vector3.Transform((offset + Recipe.Offset) * scale, rotation);
            // The least life keeps AddTo from dividing by zero.
            living[count++] = new Particle
            {
                BornAt = elapsed - seconds * (1 - share),
                Life = MathF.Max(Recipe.Life.Draw(Dice.Looks), 0.001f),
                Size = Recipe.Size.Draw(Dice.Looks) * scale,
                Turn = float.DegreesToRadians(Recipe.Turn.Draw(Dice.Looks)),
                Spin = float.DegreesToRadians(Recipe.Spin.Draw(Dice.Looks)),
                Seed = Dice.Looks.Share(),
                Start = Recipe.Follows ? offset : offset + (seconds > 0 ? Vector3.Lerp(lastPosition, position, share) : position),
                Velocity = Vector3.Transform(direction, rotation) * (Recipe.Speed.Draw(Dice.Looks) * scale),
            };
        }
    }

    /// <summary>Within the node's own space: where, and the direction of flight.</summary>
    private (Vector3 Offset, Vector3 Direction) Place(Dice dice)
    {
        switch (Recipe.Shape)
        {
            case ParticleShape.Cone or ParticleShape.Fountain:
                var disc = dice.InCircle();
                // The tilt grows with the distance from the middle: at Angle 30, a point halfway
                // out leans 15 degrees.
                var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Recipe.Angle) * disc.Length());
                var aside = disc == Vector2.Zero ? disc : Vector2.Normalize(disc) * sine;
                return Recipe.Shape == ParticleShape.Cone
                    ? (new Vector3(disc * Radius, 0), new Vector3(aside, cosine))
                    : (new Vector3(disc.X * Radius, 0, disc.Y * Radius), new Vector3(aside.X, cosine, aside.Y));
            case ParticleShape.Sphere or ParticleShape.Dome:
                var direction = dice.OnSphere();
                if (Recipe.Shape == ParticleShape.Dome)
                    direction.Y = MathF.Abs(direction.Y);
                // The cube root fills the volume evenly, where a plain share would crowd the
                // middle: 0.125 lands at half the radius.
                return (direction * (Radius * MathF.Cbrt(dice.Share())), direction);
            case ParticleShape.Ring or ParticleShape.Sector:
                var (left, ahead) = MathF.SinCos(float.DegreesToRadians(Arc) * dice.Share());
                var outwards = new Vector3(-left, 0, ahead);
                // The square root does the same for an area: 0.25 lands at half the radius.
                return (outwards * (Recipe.Shape == ParticleShape.Ring ? Radius : Radius * MathF.Sqrt(dice.Share())), outwards);
            default:
                return (Vector3.Zero, Vector3.UnitZ);
        }
    }

    private void Bury()
    {
        // Backwards, because the last particle takes the free slot: it has already been checked,
        // so none is skipped.
        for (var i = count - 1; i >= 0; i--)
        {
            if (elapsed - living[i].BornAt >= living[i].Life)
                living[i] = living[--count];
        }
    }

    private void Vanish()
    {
        count = 0;
        // Unless it still emits, the system now counts as finished, and the next Begin or Emit
        // rewinds its clock.
        quietAt = elapsed;
    }
}
