namespace Content;

/// <summary>Gives a parachute longer lines than those of its neighbours in the air, so that no canopy stands in another.</summary>
internal sealed class AboveOthers(Node canopy, Node lines) : Component
{
    private const float StepMetres = 0.75f, LineMetres = GearModels.Rim - GearModels.Shoulders;
    private const int Steps = 4;

    private static readonly List<AboveOthers> open = [];

    private int step;

    static AboveOthers() => App.AtReset(open.Clear);

    protected override void Enable()
    {
        step = 0;
        while (step < Steps - 1 && IsTaken())
            step++;
        open.Add(this);
        var lift = step * StepMetres;
        canopy.LocalPosition = Vector3.UnitY * lift;
        lines.LocalScale = new Vector3(1, 1 + lift / LineMetres, 1);
    }

    protected override void Disable() => open.Remove(this);

    private bool IsTaken()
    {
        foreach (var other in open)
        {
            if (other.step == step && ((other.Node.Position - Node.Position) with { Y = 0 }).Length() < 2 * GearModels.CanopyRadius)
                return true;
        }
        return false;
    }
}
