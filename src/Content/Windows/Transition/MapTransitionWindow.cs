namespace Content;

/// <summary>
/// Covers every change of scene: the two halves of the campaign's map unfold over the picture, and fold away again. The brigade's seal holds them
/// together as long as the next scene is on its way. It moves by itself, without tweens, as those end with a scene.
/// </summary>
public sealed class MapTransitionWindow : SceneCover, IFrameStep
{
    private const float Seconds = 0.45f, SealSide = 300;

    /// <summary>How much is covered when the seal appears.</summary>
    private const float SealAt = 0.75f;

    public static readonly Template<MapTransitionWindow> Window =
        WindowTemplate.Of<MapTransitionWindow>("MapTransition", static () => new MapTransitionWindow());

    /// <summary>Outlives the scenes that it changes.</summary>
    public static readonly Template<SceneLoader> Loader = new("Managers/Scenes", static () => new Node
    {
        Components = { new SceneLoader { transitionWindow = Window } },
    });

    private readonly Panel seal = new(Panels.Orange with { Radius = SealSide / 2, Depth = 18, Outline = 9 })
    {
        Rect = new Rect(SealSide, SealSide), Children = { new Image(Icons.Squad) { Rect = new Rect(210, 210) { Y = 8 } } },
    };

    private bool isClosing, isOpening;

    public MapTransitionWindow()
    {
        Components.Add(new Canvas { Order = int.MaxValue - 2 });
        Children.Add(new MapFold(this, isRight: false), new MapFold(this, isRight: true), seal);
        MoveSeal();
    }

    /// <summary>The way leads from the menu's map into a level.</summary>
    public bool IsFromMap => Info.fromMapToMainScene;

    private MapTransitionInfo Info => currentWindowInfo as MapTransitionInfo ?? new MapTransitionInfo();

    public override void Show(BaseWindowInfo screenInfo)
    {
        currentWindowInfo = screenInfo;
        Node.IsOn = isClosing = true;
        isOpening = false;
    }

    public override void Uncover()
    {
        Hide(isNeedDestroy: false);
        isOpening = true;
    }

    void IFrameStep.FrameStep()
    {
        var step = Clock.RealFrameSeconds / Seconds;
        if (isClosing)
        {
            Cover = MathF.Min(1, Cover + step);
            if (Cover == 1)
                LoadLevel();
        }
        else if (isOpening)
        {
            Cover = MathF.Max(0, Cover - step);
            Node.IsOn = isOpening = Cover > 0;
        }
        MoveSeal();
    }

    /// <summary>It is switched on for each change of scene.</summary>
    protected override void Enable() => MomentSounds.Travel.Play();

    private void LoadLevel()
    {
        isClosing = false;
        if (!Info.isFake)
        {
            base.Show(currentWindowInfo);
            return;
        }
        currentWindowInfo.onShowed?.Invoke();
        isOpening = true;
    }

    /// <summary>It swings while it waits.</summary>
    private void MoveSeal()
    {
        seal.Node.LocalScale = new Vector3(Ease.OutBack.At(Math.Clamp((Cover - SealAt) / (1 - SealAt), 0, 1)));
        seal.Node.LocalAngles = new Vector3(0, 0, 7 * MathF.Sin((float)(Clock.RealSeconds * 5 % MathF.Tau)));
    }
}
