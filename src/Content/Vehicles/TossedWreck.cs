namespace Content;

/// <summary>The blast throws the vehicle over its tail, away from those who have just got out. What comes down is black.</summary>
internal sealed class TossedWreck(VehicleUnit vehicle) : Component
{
    private const float Seconds = 0.75f, Height = 2.2f, Back = 3.2f, Roll = 170;

    private static readonly Colour soot = 0x5A4E4C;

    private readonly ModelView view = vehicle.UnitDataBehaviour!.MainMesh!;

    protected override void Wake() => vehicle.OnLand += () =>
    {
        vehicle.OnKill -= Toss;
        vehicle.OnKill += Toss;
    };

    /// <summary>Seen anew, it is another one.</summary>
    protected override void Enable()
    {
        Node.LocalPosition = Vector3.Zero;
        Node.LocalRotation = Quaternion.Identity;
        view.Look.Tint = Colour.White;
    }

    private void Toss()
    {
        if (!vehicle.IsCanPlayDeathAnimation)
            return;
        view.Look.Tint = soot;
        Tweens.Value(this, 0f, 1f, Seconds, static (wreck, share) => wreck.Fly(share)).LinkTo(Node);
    }

    private void Fly(float share)
    {
        var height = 4 * share * (1 - share) * Height + share * vehicle.UnitDataBehaviour!.YOffsetForCenterObject;
        Node.LocalPosition = new Vector3(0, height, -Back * share);
        Node.LocalAngles = new Vector3(0, 0, Roll * share);
    }
}
