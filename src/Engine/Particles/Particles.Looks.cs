/*
 * Works out the picture of each living particle from its age and hands it to a Puffs view,
 * changing nothing in the system, so that it can be drawn for several views in one frame.
 * ParticleField.AddTo calls AddTo, which takes place and velocity from Fly, tint from ColourAt and
 * the size factor from Over, then picks the drawing call by the recipe's Facing.
 */
namespace Engine;

/// <summary>From age to picture.</summary>
public sealed partial class Particles
{
    internal void AddTo(Puffs puffs)
    {
        // Start is relative to the node only when the recipe Follows, so only then is the node's
        // place added. Going against the view's forward brings the picture nearer.
        var origin = (Recipe.Follows ? Node.Position : Vector3.Zero) - puffs.Forward * (Recipe.Nearer * scale);
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref living[i];
            var age = elapsed - particle.BornAt;
            var share = Math.Clamp(age / particle.Life, 0, 1);
            var (moved, velocity) = Fly(particle, age);
            var at = origin + particle.Start + moved;
            var size = particle.Size * Over(Recipe.Sizes, share);
            var colour = ColourAt(particle, share);
            var turn = particle.Turn + particle.Spin * age;
            switch (Recipe.Facing)
            {
                case ParticleFacing.Ground:
                    puffs.Mark(Recipe.Picture, at, size, colour, Recipe.Brightness, particle.Seed, turn);
                    break;
                case ParticleFacing.Flight:
                    // The tail lies where the present velocity would have had it Stretch seconds
                    // ago: 10 metres a second at 0.05 gives half a metre.
                    puffs.Streak(Recipe.Picture, at - velocity * Recipe.Stretch, at, size, colour, Recipe.Brightness, particle.Seed);
                    break;
                case ParticleFacing.Tumbling:
                    var pose = Quaternion.CreateFromYawPitchRoll(particle.Seed * 50 + turn * 0.6f, turn, particle.Seed * 20);
                    puffs.Add(Recipe.Picture, at, Vector3.Transform(new Vector3(size, 0, 0), pose),
                        Vector3.Transform(new Vector3(0, size * Recipe.Slimness, 0), pose),
                        Puffs.Lit(colour, Recipe.Brightness), particle.Seed, PuffLayer.Air);
                    break;
                default:
                    puffs.Add(Recipe.Picture, at, size, colour, Recipe.Brightness, particle.Seed, turn);
                    break;
            }
        }
    }

    /// <summary>How far it has come since its birth, and how fast it flies now.</summary>
    private (Vector3 Moved, Vector3 Velocity) Fly(in Particle particle, float age)
    {
        // Solved exactly for any age, so the path does not depend on the frame rate. Flown is the
        // integral of kept, and fallen that of flown: drag 2 at age 1 gives about 0.135, 0.432 and
        // 0.284. Without drag the plain formulas stand in, as the others would divide by zero.
        var kept = Recipe.Drag > 0 ? MathF.Exp(-Recipe.Drag * age) : 1;
        var flown = Recipe.Drag > 0 ? (1 - kept) / Recipe.Drag : age;
        var fallen = Recipe.Drag > 0 ? (age - flown) / Recipe.Drag : age * age / 2;
        var moved = particle.Velocity * flown + Recipe.Drift * (age * scale);
        moved.Y -= Recipe.Gravity * scale * fallen;
        if (Recipe.Sway > 0)
        {
            var (sine, cosine) = MathF.SinCos(age * 2.4f + particle.Seed * 40);
            // Taking away the swing at age 0 lets each particle start exactly at its birthplace.
            // The returned velocity leaves the sway out, so streaks do not follow it.
            moved += new Vector3(sine - MathF.Sin(particle.Seed * 40), 0, (cosine - MathF.Cos(particle.Seed * 40)) * 0.6f) * (Recipe.Sway * scale);
        }
        var velocity = particle.Velocity * kept + Recipe.Drift * scale;
        velocity.Y -= Recipe.Gravity * scale * flown;
        return (moved, velocity);
    }

    private Colour ColourAt(in Particle particle, float share)
    {
        // Seed never changes, so neither does the kind: 0.5 gives 498, which among 3 kinds is the
        // first. Alphas still apply to it.
        var colour = Recipe.Kinds.Length > 0 ? Recipe.Kinds[(int)(particle.Seed * 997) % Recipe.Kinds.Length] : Over(Recipe.Colours, share);
        return new Colour(colour.Red * Colour.Red, colour.Green * Colour.Green, colour.Blue * Colour.Blue,
            colour.Alpha * Colour.Alpha * Over(Recipe.Alphas, share));
    }

    private static float Over(float[] keys, float share)
    {
        var at = share * (keys.Length - 1);
        // The upper limit makes share 1 end exactly on the last key instead of reading past it.
        // Three keys at 0.75 give 1.5, halfway from the second to the third. A single key gives −1
        // and is used as it is; there must be at least one.
        var key = Math.Min((int)at, keys.Length - 2);
        return key < 0 ? keys[0] : float.Lerp(keys[key], keys[key + 1], at - key);
    }

    private static Colour Over(Colour[] keys, float share)
    {
        var at = share * (keys.Length - 1);
        var key = Math.Min((int)at, keys.Length - 2);
        return key < 0 ? keys[0] : Colour.Lerp(keys[key], keys[key + 1], at - key);
    }
}
