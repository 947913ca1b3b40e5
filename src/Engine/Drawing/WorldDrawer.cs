using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws the world as one camera sees it, with whatever shaders it is given.</summary>
internal sealed unsafe class WorldDrawer : IDisposable
{
    private readonly GL gl;
    private readonly Muster muster;
    private readonly GroundDrawer grounds;
    private readonly PuffDrawer puffs;
    private readonly QuadBuffer<GroundSector.Quad> sectorQuads;
    private readonly List<GroundSector.Quad> sectors = [];
    private readonly uint scene;
    private SunMap? sun;
    private uint layers;

    public WorldDrawer(GL gl)
    {
        this.gl = gl;
        muster = new Muster(gl);
        grounds = new GroundDrawer(gl);
        puffs = new PuffDrawer(gl);
        sectorQuads = new QuadBuffer<GroundSector.Quad>(gl);
        scene = gl.GenBuffer();
    }

    public int DrawCalls { get; private set; }

    /// <summary>Finds out what this camera sees, and draws its shadows. Everything that follows is for this camera.</summary>
    public void Face(in Sight sight, uint layers, Light light, Quality quality)
    {
        this.layers = layers;
        var sunSight = SunMap.Fit(sight, light.Sun);
        muster.Gather(sight, sunSight, layers, quality);
        puffs.Gather(sight, layers);
        sectors.Clear();
        GroundSector.AddTo(sectors, layers);
        SendScene(sight, sunSight, light);
        if (sun?.Size != quality.Shadow)
        {
            sun?.Dispose();
            sun = new SunMap(gl, quality.Shadow);
        }
        Bind(Unit.Copies, muster.Texels.Texture, TextureTarget.TextureBuffer);
        Bind(Unit.ShadowMap, 0);
        BeginSolid();
        DrawCalls = sun.Draw(muster);
        Bind(Unit.ShadowMap, sun.Texture);
    }

    /// <summary>Whatever hides what is behind it.</summary>
    public void DrawSolid(Shaders shaders)
    {
        BeginSolid();
        foreach (var card in muster.Present)
        {
            DrawCopies(card, shaders.Solid(card.Model.Sway > 0, hasLooks: false), CopyGroup.Plain, CopyGroup.OnlyShadow);
            DrawCopies(card, shaders.Solid(card.Model.Sway > 0, hasLooks: true), CopyGroup.SpecialWithShadow, CopyGroup.SeeThrough);
        }
        DrawCalls += grounds.DrawLand(shaders.Ground, layers);
    }

    /// <summary>Water, ghosts, smoke and marks, over the solid things.</summary>
    public void DrawSeeThrough(Shaders shaders)
    {
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        DrawCalls += grounds.DrawWater(shaders.Water, layers);
        foreach (var card in muster.Present)
            DrawGhosts(card, shaders.Solid(card.Model.Sway > 0, hasLooks: true));
        gl.DepthMask(false);
        gl.Disable(EnableCap.CullFace);
        if (sectors.Count > 0)
        {
            sectorQuads.Draw(shaders.Sector, CollectionsMarshal.AsSpan(sectors));
            DrawCalls++;
        }
        DrawCalls += puffs.Draw(shaders.Puff);
        gl.DepthMask(true);
        gl.Disable(EnableCap.Blend);
    }

    public void Dispose()
    {
        muster.Dispose();
        grounds.Dispose();
        puffs.Dispose();
        sectorQuads.Dispose();
        sun?.Dispose();
        gl.DeleteBuffer(scene);
    }

    public void BeginSolid()
    {
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.Enable(EnableCap.CullFace);
        gl.FrontFace(FrontFaceDirection.CW); // the world is left-handed
    }

    /// <summary>Their nearest surface first, without a colour, so that nobody sees the inside of a ghost.</summary>
    private void DrawGhosts(CardModel card, ShaderProgram program)
    {
        if (card.Start(CopyGroup.SeeThrough) == card.Start(CopyGroup.Unseen))
            return;
        gl.ColorMask(false, false, false, false);
        DrawCopies(card, program, CopyGroup.SeeThrough, CopyGroup.Unseen);
        gl.ColorMask(true, true, true, true);
        DrawCopies(card, program, CopyGroup.SeeThrough, CopyGroup.Unseen);
    }

    private void DrawCopies(CardModel card, ShaderProgram program, CopyGroup from, CopyGroup until)
    {
        var first = card.Start(from);
        var count = card.Start(until) - first;
        if (count == 0)
            return;
        program.Use().Set("firstCopy", card.FirstTexel + first * card.TexelsPerCopy).Set("texelsPerCopy", card.TexelsPerCopy).Set("sway", card.Model.Sway);
        if (from >= CopyGroup.SpecialWithShadow)
        {
            program.Set("firstLook", card.FirstLookTexel + (first - card.Start(CopyGroup.SpecialWithShadow)) * card.TexelsPerLook)
                .Set("texelsPerLook", card.TexelsPerLook);
        }
        DrawCalls += card.Mesh.Draw(count);
    }

    private void SendScene(in Sight sight, in Sight sunSight, Light light)
    {
        var distance = Vector3.Distance(sight.Eye, sight.OnGround);
        var values = new SceneValues
        {
            ToPicture = sight.ToPicture,
            ToSun = sunSight.ToPicture,
            Eye = new Vector4(sight.Eye, (float)(Clock.Seconds % 1000)),
            Right = new Vector4(sight.Right, 0),
            Up = new Vector4(sight.Up, 0),
            Sun = new Vector4(light.Sun, 0),
            SunColour = new Vector4(light.SunColour, 0),
            SkyColour = new Vector4(light.Sky, 0),
            GroundColour = new Vector4(light.Ground, 0),
            RimColour = new Vector4(light.Rim, 0),
            HazeColour = new Vector4(light.Haze * light.Haze, 0),
            Ranges = new Vector4(distance * 0.95f, distance * 1.75f, sight.Near, sight.Far),
            Walker = new Vector4(Lighting.Walker, Lighting.WaterSeconds),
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
