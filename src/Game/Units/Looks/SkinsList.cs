namespace Game;

public sealed class SkinsList
{
    public List<SkinInfo> skins = [];

    public void Apply()
    {
        foreach (var skin in skins)
            skin.Apply();
    }
}
