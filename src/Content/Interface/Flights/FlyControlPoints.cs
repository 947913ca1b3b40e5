namespace Content;

/// <summary>A route for flying icons, and their pace.</summary>
public sealed class FlyControlPoints
{
    public Node? startPoint, endPoint;

    /// <summary>Opposite corners of the box through which the ways lead.</summary>
    public Node? maxControlPoint, minControlPoint;

    /// <summary>Each flight takes <see cref="flyTime"/>; otherwise each goes at <see cref="flySpeed"/>.</summary>
    public bool isTimeBasedFlying = true;

    /// <summary>Units a second.</summary>
    public float flySpeed = 1800;

    /// <summary>Seconds.</summary>
    public float flyTime = 0.6f;

    public Curve flyCurve = Curve.Line();

    /// <summary>The icon; it shows itself at the start and hides when it has landed.</summary>
    public ITemplate<BaseAnimation>? item;

    /// <summary>Seconds from one start to the next.</summary>
    public float delayBetweenItems = 0.06f;

    /// <summary>Other icons for some currencies.</summary>
    public Dictionary<CurrencyType, ITemplate<BaseAnimation>> rewriteFlyPrefab = [];

    public bool isNeedDestroyItem = true;

    /// <summary>For whoever needs another end or icon: the nodes and templates are the same.</summary>
    public FlyControlPoints ShallowCopy() => (FlyControlPoints)MemberwiseClone();

    public ITemplate<BaseAnimation>? GetFlyObject(CurrencyType type) =>
        rewriteFlyPrefab.GetValueOrDefault(type) ?? CommonObjectsData.GetCurrencyData(type).flyUiObjectPrefab;

    public Vector3 GetRandomControlPointPosition() => Dice.Looks.Between(minControlPoint!.Position, maxControlPoint!.Position);
}
