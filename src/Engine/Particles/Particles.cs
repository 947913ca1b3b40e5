namespace Engine;

/// <summary>
/// One system of particles at its node. An effect is a node with as many of them as it needs.
/// </summary>
public sealed partial class Particles(ParticleRecipe recipe) : Component, IFrameStep
{
    private float elapsed, startsAt, roundEndsAt, owed, quietAt;
    private Vector3 lastPosition;

    public ParticleRecipe Recipe { get; } = recipe;

    /// <summary>In the <see cref="ParticleField"/>; −1 while it is not there.</summary>
    internal int FieldPlace { get; set; } = -1;

    /// <summary>Begins whenever its node is switched on.</summary>
    public bool PlaysByItself { get; set; }

    /// <summary>Tints all of them.</summary>
    public Colour Colour { get; set; } = Colour.White;

    public bool Loops { get; set; } = recipe.Loops;
    public float Rate { get; set; } = recipe.Rate;
    public float RatePerMetre { get; set; } = recipe.RatePerMetre;
    public int Most { get; set; } = recipe.Most;
    public float Arc { get; set; } = recipe.Arc;
    public float Radius { get; set; } = recipe.Radius;

    /// <summary>Of its time: 2 is twice as fast.</summary>
    public float TimeSpeed { get; set; } = 1;

    public bool IsEmitting { get; private set; }

    /// <summary>It gives all at once. Then it may begin again right away, as when a gun fires on.</summary>
    private bool IsOneBurst => !Loops && Rate == 0 && RatePerMetre == 0;

    /// <summary>Until the last particle of a stopped or short one has died.</summary>
    public bool IsPlaying => App.IsDrawn ? IsEmitting || elapsed < quietAt : Now < playsUntil;

    /// <summary>With all others on its node and below. Harmless while it plays.</summary>
    public void Play() => ForAll(Node, static particles => particles.Begin());

    /// <summary>Lets them run out, with all others on its node and below.</summary>
    public void Stop() => ForAll(Node, static particles => particles.RunOut());

    /// <summary>Takes away what is alive, with all others on its node and below. Whoever emits goes on.</summary>
    public void Clear() => ForAll(Node, static particles => particles.Vanish());

    /// <summary>So many at once, of this one alone.</summary>
    public void Emit(int count)
    {
        if (!App.IsDrawn)
        {
            EmitUnseen();
            return;
        }
        if (!IsPlaying)
            Rewind();
        Bear(count, 0);
        Steps.Rouse(this);
    }

    protected override void Enable()
    {
        if (App.IsDrawn && Node.GetAbove<ParticleLayer>() is null)
            ParticleField.Add(this);
        if (PlaysByItself)
            Begin();
    }

    protected override void Disable()
    {
        ParticleField.Remove(this);
        IsEmitting = false;
        playsUntil = 0;
        Vanish();
    }

    void IFrameStep.FrameStep()
    {
        if (!App.IsDrawn || !IsPlaying)
        {
            Steps.Doze(this);
            return;
        }
        var seconds = (Recipe.UsesRealTime ? Clock.RealFrameSeconds : Clock.FrameSeconds) * TimeSpeed;
        elapsed += seconds;
        if (IsEmitting)
            EmitFor(seconds);
        Bury();
    }

    private void Begin()
    {
        if (!App.IsDrawn)
        {
            BeginUnseen();
            return;
        }
        if (IsEmitting)
            return;
        if (!IsPlaying)
            Rewind();
        IsEmitting = true;
        Steps.Rouse(this);
        startsAt = roundEndsAt = elapsed + Recipe.Delay;
        owed = Rate > 0 ? 1 : 0; // the first one comes at once
        lastPosition = Node.Position;
    }

    private void RunOut()
    {
        IsEmitting = false;
        StopUnseen();
    }

    /// <summary>Its clock starts anew whenever nothing is alive, so that it stays exact however old the system is.</summary>
    private void Rewind()
    {
        elapsed = 0;
        quietAt = 0;
        lastPosition = Node.Position;
    }

    private void EmitFor(float seconds)
    {
        var from = MathF.Max(elapsed - seconds, startsAt);
        while (IsEmitting && elapsed >= roundEndsAt)
        {
            if (roundEndsAt > startsAt && !Loops)
            {
                IsEmitting = false;
                break;
            }
            Bear(Recipe.Burst, 0);
            roundEndsAt += MathF.Max(Recipe.Round, 0.01f);
            IsEmitting = !IsOneBurst;
        }
        if (Rate == 0 && RatePerMetre == 0)
            return;
        var until = MathF.Min(elapsed, roundEndsAt);
        var position = Node.Position;
        if (until > from)
        {
            owed += Rate * (until - from);
            if (RatePerMetre > 0)
                owed += RatePerMetre * Vector3.Distance(position, lastPosition);
            var due = (int)owed;
            owed -= due;
            Bear(due, until - from);
        }
        lastPosition = position;
    }

    private static void ForAll(Node node, Action<Particles> act)
    {
        foreach (var component in node.Components)
        {
            if (component is Particles particles)
                act(particles);
        }
        foreach (var child in node.Children)
            ForAll(child, act);
    }
}
