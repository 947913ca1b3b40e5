using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Finds out which copies of all models a picture needs, and writes them down for the shaders.</summary>
internal sealed class Muster(GL gl, MeshStore store) : IDisposable
{
    /// <summary>Posed figures reach farther than their mesh at rest.</summary>
    private const float ReachOfPoses = 1.3f;

    private readonly Dictionary<Model, CardModel> cards = [];
    private readonly List<CardModel> present = [];
    private readonly List<Model> unmade = [];
    private readonly int[] counts = new int[(int)CopyGroup.Unseen + 1], filled = new int[(int)CopyGroup.Unseen + 1];
    private readonly Matrix4x4[] bones = new Matrix4x4[256];
    private CopyGroup[] groups = new CopyGroup[1024];
    private float largest; // pixels that a metre has where the nearest copy of a model stands

    public CopyTexture Texels { get; } = new(gl);

    /// <summary>Models with at least one copy in the picture.</summary>
    public List<CardModel> Present => present;

    /// <param name="height">of the picture, in pixels</param>
    public void Gather(in Sight sight, in Sight sun, uint layers, Quality quality, int height)
    {
        MakeMeshes();
        present.Clear();
        Texels.Clear();
        Texels.Take(cards.Count + Crowds.Models.Count); // the table of models; some of them may be new
        foreach (var model in Crowds.Models)
        {
            if (Sort(model, sight, sun, layers))
                Write(model, quality, largest * height / 2);
        }
        Texels.Send();
    }

    /// <summary>The store has lost its meshes.</summary>
    public void Clear() => cards.Clear();

    public void Dispose() => Texels.Dispose();

    /// <summary>All that are missing at once: a new scene brings dozens.</summary>
    private void MakeMeshes()
    {
        unmade.Clear();
        foreach (var model in Crowds.Models)
        {
            if (!model.HasMeshIn(Detail.Shadow))
                unmade.Add(model);
        }
        if (unmade.Count > 1)
            Parallel.ForEach(unmade, static model => model.Prepare(model.Views.Count));
    }

    /// <summary>Says for each copy how it is drawn. False if none is.</summary>
    private bool Sort(Model model, in Sight sight, in Sight sun, uint layers)
    {
        var views = model.Views;
        if (groups.Length < views.Count)
            Array.Resize(ref groups, Math.Max(groups.Length * 2, views.Count));
        Array.Clear(counts);
        largest = 0;
        var (low, high) = model.Bounds;
        var middle = (low + high) / 2;
        var reach = (high - middle).Length() * (model.Bones > 1 ? ReachOfPoses : 1);
        for (var i = 0; i < views.Count; i++)
        {
            groups[i] = Sort(views[i], middle, reach, sight, sun, layers);
            counts[(int)groups[i]]++;
        }
        return counts[(int)CopyGroup.Unseen] < views.Count;
    }

    private CopyGroup Sort(ModelView view, Vector3 middle, float reach, in Sight sight, in Sight sun, uint layers)
    {
        var node = view.Node;
        if ((layers & 1u << node.Layer) == 0)
            return CopyGroup.Unseen;
        var at = node.ToWorldPoint(middle);
        var scale = Vector3.Abs(node.WorldScale);
        var radius = reach * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        var isSeen = sight.Sees(at, radius);
        var isPlain = LookTexels.IsPlain(view);
        var hasShadow = view.Model.CastsShadow && (isPlain || view.Look.Cut == Cut.None && view.Look.Alpha == 1) && sun.Sees(at, radius);
        if (!isSeen)
            return hasShadow && sight.Sees(at, SunMap.ShadowOf(at, sun), radius) ? CopyGroup.OnlyShadow : CopyGroup.Unseen;
        largest = MathF.Max(largest, radius / reach * sight.Magnify(at));
        if (isPlain)
            return hasShadow ? CopyGroup.PlainWithShadow : CopyGroup.Plain;
        if (LookTexels.IsSeeThrough(view.Look))
            return view.Look.Alpha > 0 ? CopyGroup.SeeThrough : CopyGroup.Unseen;
        return hasShadow ? CopyGroup.SpecialWithShadow : CopyGroup.Special;
    }

    private void Write(Model model, Quality quality, float pixelsPerMetre)
    {
        if (!cards.TryGetValue(model, out var card))
            cards[model] = card = new CardModel(store, model, cards.Count);
        card.Lay(counts, Texels, quality, pixelsPerMetre);
        present.Add(card);
        Array.Clear(filled);
        var firstSpecial = card.Start(CopyGroup.SpecialWithShadow);
        for (var i = 0; i < model.Views.Count; i++)
        {
            var group = groups[i];
            if (group == CopyGroup.Unseen)
                continue;
            var copy = card.Start(group) + filled[(int)group]++;
            WritePose(model.Views[i], Texels[card.FirstTexel + copy * card.TexelsPerCopy, card.TexelsPerCopy]);
            if (copy >= firstSpecial)
                LookTexels.Write(model.Views[i], Texels[card.FirstLookTexel + (copy - firstSpecial) * card.TexelsPerLook, card.TexelsPerLook]);
        }
    }

    private void WritePose(ModelView view, Span<Vector4> texels)
    {
        var place = view.Node.ToWorld;
        if (view.Poser is not { } poser)
        {
            for (var bone = 0; bone < view.Model.Bones; bone++)
                Write(place, texels[(bone * 3)..]);
            return;
        }
        var pose = bones.AsSpan(0, view.Model.Bones);
        pose.Fill(Matrix4x4.Identity);
        poser.Pose(pose);
        for (var bone = 0; bone < pose.Length; bone++)
            Write(pose[bone] * place, texels[(bone * 3)..]);
    }

    private static void Write(in Matrix4x4 matrix, Span<Vector4> texels)
    {
        texels[0] = new Vector4(matrix.M11, matrix.M21, matrix.M31, matrix.M41);
        texels[1] = new Vector4(matrix.M12, matrix.M22, matrix.M32, matrix.M42);
        texels[2] = new Vector4(matrix.M13, matrix.M23, matrix.M33, matrix.M43);
    }
}
