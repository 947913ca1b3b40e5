namespace Engine.Tests;

public class StoreLockTests
{
    [Fact]
    public void ASecondGameCallsTheFirstAndGetsTheFolderOnlyAfterIt()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        using (var first = StoreLock.TryTake(folder))
        {
            Assert.False(first!.HasBeenCalled());
            Assert.Null(StoreLock.TryTake(folder));
            Assert.True(first.HasBeenCalled());
            Assert.False(first.HasBeenCalled());
        }
        using (var next = StoreLock.TryTake(folder))
            Assert.False(next!.HasBeenCalled());
        Directory.Delete(folder, recursive: true);
    }
}
