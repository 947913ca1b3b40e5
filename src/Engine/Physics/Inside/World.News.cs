namespace Engine;

/// <summary>What a step has to tell, in the order in which it is told.</summary>
internal sealed partial class World
{
    private News[] heard = new News[64], news = new News[64];
    private (long Key, int Index)[] order = new (long, int)[64];
    private int newsCount;

    public ReadOnlySpan<News> News => news.AsSpan(0, newsCount);

    /// <summary>Both are still on: earlier news may have killed somebody, or begun a new life.</summary>
    public bool IsStillTrue(in News news) => HasStayed(news.A) && HasStayed(news.B);

    private bool HasStayed(int collider) =>
        (Colliders[collider].IsShown || Colliders[collider].IsBullet) && colliderDetails[collider].Appeared < stepCount;

    private void Tell(in News one)
    {
        if (newsCount == news.Length)
        {
            Array.Resize(ref news, newsCount * 2);
            Array.Resize(ref heard, newsCount * 2);
            Array.Resize(ref order, newsCount * 2);
        }
        order[newsCount] = ((long)one.Kind << 60 | (long)one.A << 30 | (uint)one.B, newsCount);
        heard[newsCount++] = one;
    }

    private void SortNews()
    {
        order.AsSpan(0, newsCount).Sort();
        for (var place = 0; place < newsCount; place++)
            news[place] = heard[order[place].Index];
    }
}
