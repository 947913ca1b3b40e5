namespace Content.Tests;

public class TowerViewTests
{
    public static TheoryData<string> Names => [.. Campaign.Templates.Select(static level => level.Name)];

    /// <summary>Behind a bend it would sleep until the enemy has passed it.</summary>
    [Theory, MemberData(nameof(Names))]
    public void NoTowerTurnsItsBackToWhoeverComes(string name)
    {
        const float Most = 1; // metres
        AllContent.Register();
        var plan = Find(name);
        var spots = plan.ToTemplate().Sample.Need<SaveBaseLevel>().upgradedUnits;
        Assert.All(spots.Zip(plan.Towers), place =>
        {
            var tower = TowerKinds.Of(place.Second).FirstStar;
            var unseen = MeetsAt(place.First, tower) - MeetsAt(place.First, tower with { HalfAngle = 180 });
            Assert.True(unseen < Most, $"{place.Second} at {place.First.Node.Position} in {name} lets the enemy walk {unseen} m in its reach.");
        });

        float MeetsAt(UpgradedTowerController spot, FirstStar tower)
        {
            const float Step = 0.25f;
            var yaw = float.DegreesToRadians(spot.localYEulerAnglesForUnit);
            var (place, front) = (new Vector2(spot.Node.Position.X, spot.Node.Position.Z), new Vector2(MathF.Sin(yaw), MathF.Cos(yaw)));
            var walked = 0f;
            foreach (var (from, to) in new Way(0, plan.Land.Map.Lanes[plan.Land.Map.Join(place).Lane]).Stretches())
            {
                for (var at = 0f; at < Vector2.Distance(from, to); at += Step, walked += Step)
                {
                    var way = from + Vector2.Normalize(to - from) * at - place;
                    var isBefore = Vector2.Dot(Vector2.Normalize(way), front) >= MathF.Cos(float.DegreesToRadians(tower.HalfAngle));
                    if (isBefore && way.Length() > tower.BlindRadius && way.Length() < tower.Radius)
                        return walked;
                }
            }
            return walked;
        }
    }

    private static LevelPlan Find(string name) => Campaign.Infos.levelInfos.Keys.Select(Campaign.Find).Single(level => level!.ToTemplate().Name == name)!;
}
