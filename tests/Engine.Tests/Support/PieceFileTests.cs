namespace Engine.Tests;

public class PieceFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private string Path => System.IO.Path.Combine(folder, "pieces.bin");

    [Fact]
    public void TheNextStartFindsEachWholePieceOfItsOwnBuild()
    {
        Fill();
        using (var file = PieceFile.Open(Path, "first build")!)
        {
            Assert.Null(PieceFile.Open(Path, "first build")); // a second game makes its own
            Assert.Equal([1, 2, 3], file.Find("one"));
            Assert.Equal([4, 5, 6], file.Find("two"));
            Assert.Null(file.Find("three"));
        }
        using (var file = PieceFile.Open(Path, "next build")!)
            Assert.Null(file.Find("one"));
        using (var file = PieceFile.Open(Path, "first build")!)
            Assert.Null(file.Find("one"));
    }

    /// <summary>Whichever byte is lost, the other pieces are right or missing, and what is made anew stays.</summary>
    [Fact]
    public void DamageAnywhereCostsOnlyPiecesThatAreMadeAnew()
    {
        Fill();
        var whole = File.ReadAllBytes(Path);
        for (var place = 0; place < whole.Length; place++)
        {
            var damaged = whole.ToArray();
            damaged[place] ^= 0x55;
            CheckAfter(damaged);
            CheckAfter(whole[..place]);
        }
    }

    [Fact]
    public void WhoeverIsLateFindsAClosedFileEmpty()
    {
        Fill();
        var file = PieceFile.Open(Path, "first build")!;
        file.Dispose();
        file.Add("three", [7]);
        Assert.Null(file.Find("one"));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Fill()
    {
        File.Delete(Path);
        using var file = PieceFile.Open(Path, "first build")!;
        file.Add("one", [1, 2, 3]);
        file.Add("two", [4, 5, 6]);
    }

    private void CheckAfter(byte[] bytes)
    {
        File.WriteAllBytes(Path, bytes);
        using (var file = PieceFile.Open(Path, "first build")!)
        {
            Assert.True(file.Find("one") is null or [1, 2, 3]);
            Assert.True(file.Find("two") is null or [4, 5, 6]);
            file.Add("one", [1, 2, 3]);
        }
        using (var file = PieceFile.Open(Path, "first build")!)
            Assert.Equal([1, 2, 3], file.Find("one"));
    }
}
