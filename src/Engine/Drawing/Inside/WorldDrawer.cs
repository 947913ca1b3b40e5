using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws the world as one camera sees it, with whatever shaders it is given.</summary>
internal sealed unsafe class WorldDrawer : IDisposable
{
    /// <summary>Seconds after which wind and waves begin anew, while their sums are still exact.</summary>
    private const int WindRepeats = 3600;

    private readonly GL gl;
    private readonly MeshStore store;
    private readonly ModelDrawer models;
    private readonly Muster muster;
    private readonly GroundDrawer grounds;
    private readonly PuffDrawer puffs;
    private readonly QuadBuffer<GroundSector.Quad> sectorQuads;
    private readonly List<GroundSector.Quad> sectors = [];
    private readonly uint scene;
    private SunMap? sun;
    private uint layers;
    private int otherCalls;

    public WorldDrawer(GL gl)
    {
        this.gl = gl;
        store = new MeshStore(gl);
        models = new ModelDrawer(gl, store);
        muster = new Muster(gl, store);
        grounds = new GroundDrawer(gl, store);
        puffs = new PuffDrawer(gl);
        sectorQuads = new QuadBuffer<GroundSector.Quad>(gl);
        scene = gl.GenBuffer();
    }

    /// <summary>Since the last <see cref="Face"/>.</summary>
    public int DrawCalls => models.DrawCalls + otherCalls;

    /// <summary>Finds out what this camera sees. Everything that follows is for this camera.</summary>
    /// <param name="height">of the picture, in pixels</param>
    public void Face(in Sight sight, uint layers, Light light, Quality quality, int height)
    {
        this.layers = layers;
        if (grounds.HasLost)
            Forget();
        var sunSight = SunMap.Fit(sight, light.Sun);
        muster.Gather(sight, sunSight, layers, quality, height);
        grounds.Gather(sight, layers);
        puffs.Gather(sight, layers);
        sectors.Clear();
        GroundSector.AddTo(sectors, layers);
        SendScene(sight, sunSight, light);
        if (sun?.Size != quality.Shadow)
        {
            sun?.Dispose();
            sun = new SunMap(gl, quality.Shadow);
        }
        puffs.Prepare(light, sight);
    }

    /// <summary>Leaves another picture bound.</summary>
    public void DrawShadows()
    {
        models.DrawCalls = 0;
        otherCalls = 0;
        Begin(shadows: 0);
        sun!.Draw(muster, models);
        models.HandOver();
    }

    /// <summary>Whatever hides what is behind it.</summary>
    public void DrawSolid(Shaders shaders)
    {
        // The processor's other cores paint the land while this one prepares the models. A graphics card would paint much of it in vain.
        var isLandFirst = Canvases.PaintsInMemory;
        Begin(sun!.Texture);
        if (isLandFirst)
            DrawLand(shaders);
        foreach (var card in muster.Present)
        {
            models.Draw(card, CopyGroup.Plain, CopyGroup.OnlyShadow, shaders);
            models.Draw(card, CopyGroup.SpecialWithShadow, CopyGroup.SeeThrough, shaders);
        }
        models.Finish(shaders);
        if (!isLandFirst)
            DrawLand(shaders);
        models.HandOver();
    }

    /// <summary>
    /// Water, ghosts, smoke and marks, over the solid things. The picture of their depths may be missing.
    /// The alpha of a photo says what is in it; that of other pictures, which edges are smooth already.
    /// </summary>
    public void DrawSeeThrough(Shaders shaders, Target? depths = null, bool isPhoto = false)
    {
        if (depths is not null)
            Bind(Unit.Depth, depths.Depth);
        Begin(sun!.Texture);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        otherCalls += grounds.DrawWater(shaders.Water.Use().Set("knowsDepth", depths is null ? 0f : 1f));
        foreach (var card in muster.Present)
        {
            if (card.Start(CopyGroup.Unseen) > card.Start(CopyGroup.SeeThrough))
                DrawGhosts(card, shaders);
        }
        gl.DepthMask(false);
        gl.Disable(EnableCap.CullFace);
        if (sectors.Count > 0)
        {
            sectorQuads.Draw(shaders.Sector, CollectionsMarshal.AsSpan(sectors));
            otherCalls++;
        }
        if (!isPhoto)
            gl.BlendFuncSeparate(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.Zero, BlendingFactor.OneMinusSrcAlpha);
        otherCalls += puffs.Draw(shaders.Puff);
        gl.DepthMask(true);
        gl.Disable(EnableCap.Blend);
    }

    public void Dispose()
    {
        store.Dispose();
        muster.Dispose();
        grounds.Dispose();
        puffs.Dispose();
        sectorQuads.Dispose();
        sun?.Dispose();
        gl.DeleteBuffer(scene);
    }

    /// <param name="shadows">the picture of them, or 0 while it is drawn</param>
    private void Begin(uint shadows)
    {
        Bind(Unit.Copies, muster.Texels.Texture, TextureTarget.TextureBuffer);
        Bind(Unit.ShadowMap, shadows);
        store.Bind();
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.Enable(EnableCap.CullFace);
        gl.FrontFace(FrontFaceDirection.CW); // the world is left-handed
    }

    private void DrawLand(Shaders shaders)
    {
        otherCalls += grounds.DrawLand(shaders.Ground);
        models.HandOver();
    }

    /// <summary>Their nearest surface first, without a colour, so that nobody sees the inside of a ghost.</summary>
    private void DrawGhosts(CardModel card, Shaders shaders)
    {
        gl.ColorMask(false, false, false, false);
        models.Draw(card, CopyGroup.SeeThrough, CopyGroup.Unseen, shaders);
        gl.ColorMask(true, true, true, true);
        models.Draw(card, CopyGroup.SeeThrough, CopyGroup.Unseen, shaders);
    }

    /// <summary>The player has left a land, and its things: those that are still needed are sent again.</summary>
    private void Forget()
    {
        grounds.Clear();
        muster.Clear();
        store.Clear();
    }

    private void SendScene(in Sight sight, in Sight sunSight, Light light)
    {
        var distance = Vector3.Distance(sight.Eye, sight.OnGround);
        var seconds = (float)(Clock.Seconds % WindRepeats);
        var values = new SceneValues
        {
            ToPicture = sight.ToPicture,
            ToSun = sunSight.ToPicture,
            Eye = new Vector4(sight.Eye, seconds),
            Right = new Vector4(sight.Right, 0),
            Up = new Vector4(sight.Up, 0),
            Sun = new Vector4(light.Sun, 0),
            SunColour = new Vector4(light.SunColour, 0),
            SkyColour = new Vector4(light.Sky, 0),
            GroundColour = new Vector4(light.Ground, 0),
            RimColour = new Vector4(light.Rim, 0),
            HazeColour = new Vector4(light.Haze * light.Haze, 0),
            Ranges = new Vector4(distance * 0.95f, distance * 1.75f, sight.Near, sight.Far),
            Walker = new Vector4(Lighting.Walker, Lighting.WaterSeconds ?? seconds),
            ShadowTint = new Vector4(light.ShadowTint, light.Exposure),
            LightTint = new Vector4(light.LightTint, 0),
        };
        gl.BindBuffer(BufferTargetARB.UniformBuffer, scene);
        gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)sizeof(SceneValues), &values, BufferUsageARB.StreamDraw);
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, scene);
    }

    private void Bind(Unit unit, uint texture, TextureTarget target = TextureTarget.Texture2D)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + (int)unit);
        gl.BindTexture(target, texture);
    }
}
