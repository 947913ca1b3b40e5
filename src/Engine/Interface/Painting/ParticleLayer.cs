using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows effects in the middle of the interface: all particles on its node and below are seen here, between its siblings, and not in the world.
/// Effects are made in metres; here a metre is <see cref="UnitsPerMetre"/> units.
/// </summary>
public sealed class ParticleLayer : Painted
{
    public const float UnitsPerMetre = 100;

    private const float Reach = 12; // metres to each side that effects may fly

    private readonly Puffs puffs = new(room: 32);
    private readonly List<Particles> found = [];
    private readonly SKPaint paint = new();

    public ParticleLayer()
    {
        Rect = new Rect(0, 0);
        Node.LocalScale = new Vector3(UnitsPerMetre);
    }

    protected override float Bleed => Reach;

    protected override bool IsMoving => Gather();

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        puffs.Begin(Node.Position, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ);
        foreach (var particles in found)
            particles.AddTo(puffs);
        foreach (ref readonly var quad in puffs.Added)
            Draw(canvas, quad);
    }

    private bool Gather()
    {
        found.Clear();
        Node.GetAllBelow(found);
        found.RemoveAll(static particles => !particles.IsPlaying);
        return found.Count > 0;
    }

    private void Draw(SKCanvas canvas, in PuffQuad quad)
    {
        var middle = Node.ToLocalPoint(quad.At);
        var across = Node.ToLocalPoint(quad.At + quad.Across) - middle;
        var along = Node.ToLocalPoint(quad.At + quad.Along) - middle;
        var light = quad.Light;
        paint.Color = new Colour(MathF.Sqrt(light.X), MathF.Sqrt(light.Y), MathF.Sqrt(light.Z), light.W).ToSk();
        paint.BlendMode = (Puff)quad.Kind is Puff.Glow or Puff.Lightning ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        canvas.Save();
        canvas.Concat(new SKMatrix(across.X, -along.X, middle.X, -across.Y, along.Y, -middle.Y, 0, 0, 1));
        canvas.DrawImage(PuffStamps.Of((Puff)quad.Kind), new SKRect(-1, -1, 1, 1), Prints.Smooth, paint);
        canvas.Restore();
    }
}
