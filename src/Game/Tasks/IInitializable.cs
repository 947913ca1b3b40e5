namespace Game;

/// <summary>Begins to work in a scene that can give such a record.</summary>
public interface IInitializable<in TShared>
{
    void Initialize(TShared sharedInfo);
}
