namespace Content;

/// <summary>The chest bursts towards whoever has come to open it, so that nothing rolls out of his reach.</summary>
internal sealed class ThrowsToSquad(BaseChest chest) : Component, ITouched
{
    void ITouched.Entered(Collider own, Collider other)
    {
        if (other.Get<PointToFollow>() is { } lead)
            chest.dropRotation = (lead.Position - Node.Position).ToDirection() with { Y = 0 };
    }

    void ITouched.Left(Collider own, Collider other) { }
}
