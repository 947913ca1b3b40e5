namespace Engine;

/// <summary>Something that takes long to make and is the same at every start. See <see cref="Workshop"/>.</summary>
internal interface IPiece<T> where T : IPiece<T>
{
    void Write(BinaryWriter to);

    static abstract T Read(BinaryReader from);
}
