namespace Gallery;

/// <summary>Lays ground from pieces, each a little aside of the one before, and exchanges one of them now and then.</summary>
internal sealed class GroundPieces(LevelByChunkGenerator generator) : Component
{
    private const float Length = 3, Aside = 0.6f, SecondsBetweenChanges = 1.5f;

    public static readonly Exhibit Exhibit = new("trial", "Ground from pieces", static () => WorldStand.Around(Build())) { BestMoment = 1 };

    private static readonly ITemplate<BaseChunk>[] pieces =
        [Piece("First", 0xD6AC74), Piece("Meadow", 0x78AE42), Piece("Snow", 0xE6EEF8), Piece("Sand", 0xDC9F55), Piece("Last", 0xD6AC74)];

    protected override void Start()
    {
        generator.GenerateChunks(pieces, PlaceNext, withEndChunk: true, withStartChunk: true);
        Tweens.Delay(SecondsBetweenChanges, this, static row => row.Exchange()).SetLoops(Tweens.Endless).LinkTo(Node);
    }

    private static Vector3 PlaceNext(Vector3 position, BaseChunk piece, BaseChunk? previous) =>
        previous is null ? position : position + new Vector3(Aside, 0, Length);

    private static Node Build()
    {
        var row = new Node("Row") { LocalPosition = new Vector3(0, 0, -2 * Length) };
        var generator = new LevelByChunkGenerator { chunksTransform = row };
        return new Node("Ground") { Components = { generator, new GroundPieces(generator) }, Children = { row } };
    }

    private static Template<BaseChunk> Piece(string name, Paint paint)
    {
        var model = new Model($"Pieces/{name}", m => m.Use(paint).Box(Vector3.Zero, new Vector3(4, 0.6f, Length), 0.12f).Shade());
        return new Template<BaseChunk>($"Pieces/{name}", () =>
        {
            var view = new ModelView { Model = model };
            return new Node { Components = { view, new BaseChunk { groundMeshFilter = view } } };
        });
    }

    /// <summary>The new one drops into its place.</summary>
    private void Exchange()
    {
        var piece = generator.ResetChunk(Dice.Looks.Between(0, generator.ActiveChunksPrefabs.Count)).Node;
        var place = piece.Position;
        piece.Position += Vector3.UnitY * 2;
        piece.MoveTo(place, 0.4f).SetEase(Ease.InQuad);
    }
}
