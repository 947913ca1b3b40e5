namespace Content;

/// <summary>Brings so many riflemen.</summary>
public sealed class Carrier(ITemplate<BaseUnit> vehicle, int crew) : Foe
{
    public override ITemplate<BaseUnit> Unit => vehicle;
    public override int Coins => crew * Foes.Riflemen.Coins;
}
