namespace Game;

/// <summary>A place in front of a barrack, and who comes out to hold it.</summary>
public sealed class SoldierInfo
{
    public Node? soldierPoint;
    public required ITemplate<BaseCharacter> player;

    private ITemplate<BaseCharacter>? overridenPlayer;
    private Node? overridenPoint;

    public ITemplate<BaseCharacter> PlayerPrefab => overridenPlayer ?? player;

    public Node PlacePoint
    {
        get => overridenPoint ?? soldierPoint!;
        set => overridenPoint = value;
    }

    /// <summary>If it was the replaced one's from the beginning.</summary>
    public void TryOverridePlayerPrefab(ITemplate<BaseCharacter> replaced, ITemplate<BaseCharacter> newPrefab)
    {
        if (player == replaced)
            overridenPlayer = newPrefab;
    }
}
