/*
 * Reads a wrapped text through ProgressableHttpContent and checks that text, type and progress
 * reports are right.
 */
namespace Game.Tests;

public class UploadTests
{
    [Fact]
    public async Task AnUploadSendsAllOfItsContentAndTellsHowFarItIs()
    {
        var told = new List<(long, long)>();
        using var upload = new ProgressableHttpContent(new StringContent("0123456789"), 4, (sent, total) => told.Add((sent, total)));
        Assert.Equal("0123456789", await upload.ReadAsStringAsync());
        // Ten bytes in pieces of four: the last piece has two.
        Assert.Equal([(4, 10), (8, 10), (10, 10)], told);
        Assert.Equal("text/plain", upload.Headers.ContentType?.MediaType);
    }
}
