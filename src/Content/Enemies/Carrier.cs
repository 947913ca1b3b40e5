namespace Content;

/// <summary>Brings others.</summary>
public sealed class Carrier(ITemplate<BaseUnit> vehicle) : Foe
{
    public override ITemplate<BaseUnit> Unit => vehicle;
}
