namespace Content;

/// <summary>Those who come as one, and are known by it from afar: <c>new([8 * Riflemen, Wedge(5, Motorcycles)])</c></summary>
public static class Formations
{
    /// <summary>Metres from the middle of the road to its verge.</summary>
    private const float Verge = 1.7f;

    /// <summary>One in front, and the others behind him to both sides.</summary>
    public static Party Wedge(int count, Foe foe) => Form(count, foe, place =>
    {
        var rank = (place + 1) / 2;
        return (rank, (place % 2 == 0 ? 1 : -1) * Verge * rank / Math.Max(1, count / 2));
    });

    /// <summary>Two and two.</summary>
    public static Party Pairs(int count, Foe foe) => Form(count, foe, static place => (place / 2, place % 2 == 0 ? -1 : 1));

    /// <summary>Three and three: nobody gets past them.</summary>
    public static Party Rows(int count, Foe foe) => Form(count, foe, static place => (place / 3, (place % 3 - 1) * 1.4f));

    /// <param name="placeOf">the rank of each, from the front, and his metres beside the middle of the road</param>
    private static Party Form(int count, Foe foe, Func<int, (int Rank, float Aside)> placeOf)
    {
        var places = new SpawnPresetInfo[count];
        var last = 0;
        for (var place = 0; place < count; place++)
        {
            var (rank, aside) = placeOf(place);
            places[place] = new SpawnPresetInfo((rank - last) * foe.RankGap, aside);
            last = rank;
        }
        return new Party(count, foe) { Formation = places };
    }
}
