using Silk.NET.OpenGL;

namespace Engine;

/// <summary>What the sun sees: whatever it does not see lies in shadow.</summary>
internal sealed class SunMap : IDisposable
{
    /// <summary>Heights between which things throw and catch shadows, in metres.</summary>
    private const float Lowest = -1, Highest = 3.5f;

    private const float SunDistance = 40, Near = 1, Far = 90;

    /// <summary>Beyond so many times the way to the middle of the picture nobody misses shadows, and all others are sharper for it.</summary>
    private const float Reach = 2.2f;

    private readonly GL gl;
    private readonly Shaders shaders;
    private readonly Target map;

    public SunMap(GL gl, int size)
    {
        this.gl = gl;
        shaders = new Shaders(gl, Shading.None);
        map = new Target(gl, size, size, colour: null, hasDepth: true);
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Making);
        gl.BindTexture(TextureTarget.Texture2D, map.Depth);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)GLEnum.CompareRefToTexture);
    }

    public int Size => map.Width;
    public uint Texture => map.Depth;

    /// <summary>Straight lines along the sun, fitted round what a camera sees of the ground.</summary>
    public static Sight Fit(in Sight sight, Vector3 sun)
    {
        var middle = sight.OnGround;
        var view = Matrix4x4.CreateLookAtLeftHanded(middle + sun * SunDistance, middle, Vector3.UnitZ);
        var reach = Vector3.Distance(sight.Eye, middle) * Reach;
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var corner = 0; corner < 4; corner++)
        {
            var (from, to) = sight.Through((corner & 1) * 2 - 1, (corner & 2) - 1);
            var (first, last) = (At(from, to, Lowest, reach), At(from, to, Highest, reach));
            low = Vector3.Min(low, Vector3.Min(Vector3.Transform(first, view), Vector3.Transform(last, view)));
            high = Vector3.Max(high, Vector3.Max(Vector3.Transform(first, view), Vector3.Transform(last, view)));
        }
        var size = high - low;
        var centre = (high + low) / 2;
        return new Sight(view, new Matrix4x4(
            2 / size.X, 0, 0, 0,
            0, 2 / size.Y, 0, 0,
            0, 0, 2 / (Far - Near), 0,
            -2 * centre.X / size.X, -2 * centre.Y / size.Y, -(Far + Near) / (Far - Near), 1));
    }

    /// <summary>Where the shadow of a point lies, or would lie on the lowest ground.</summary>
    public static Vector3 ShadowOf(Vector3 point, in Sight sun) => point + sun.Forward * MathF.Max(0, (Lowest - point.Y) / sun.Forward.Y);

    public void Draw(Muster muster, ModelDrawer drawer)
    {
        map.Begin();
        gl.Clear(ClearBufferMask.DepthBufferBit);
        foreach (var card in muster.Present)
            drawer.Draw(card, CopyGroup.PlainWithShadow, CopyGroup.Special, shaders, asShadow: true);
        drawer.Finish(shaders);
    }

    public void Dispose()
    {
        shaders.Dispose();
        map.Dispose();
    }

    /// <summary>Where a line of sight has this height, or its end.</summary>
    private static Vector3 At(Vector3 from, Vector3 to, float height, float reach)
    {
        var share = (height - from.Y) / (to.Y - from.Y);
        var way = (to - from) * (share is > 0 and < 1 ? share : 1);
        return from + way * MathF.Min(1, reach / way.Length());
    }
}
