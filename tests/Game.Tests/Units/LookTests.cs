namespace Game.Tests;

public class LookTests
{
    [Fact]
    public void AHeavyHitBreaksEverythingUpToItsThreshold()
    {
        Field.Open();
        var bones = Enumerable.Range(0, 5).Select(static number => new BodyPartBone()).ToList();
        var parts = new BodyPartsByHealthComponent
        {
            brokenPartsByHealthFactor =
            {
                new LoseBodyPartInfo { healthFactor = 0.75f, bones = { bones[0], bones[1] } },
                new LoseBodyPartInfo { healthFactor = 0.25f, isRandom = true, bones = { bones[2], bones[3], bones[4] } },
            },
        };
        var unit = Field.Soldier(author: unit =>
        {
            unit.model!.Components.Add(parts);
            foreach (var bone in bones)
                unit.model.Children.Add(new Node("Piece") { Components = { new Body(), new SphereCollider(0.2f), bone } });
        });

        unit.Hit(null, 20, false);
        Assert.Equal(0, Broken());
        unit.Hit(null, 60, false);
        Assert.Equal(3, Broken());
        unit.Hit(null, 10, false);
        Assert.Equal(3, Broken());
        unit.Respawn(true);
        Assert.Equal(0, Broken());
        Assert.All(bones, bone => Assert.Equal(Vector3.Zero, bone.Node.LocalPosition));

        int Broken() => bones.Count(bone => bone.Node.Parent != unit.model);
    }

    [Fact]
    public void ALevelWearsTheLastSkinBelowIt()
    {
        Field.Open();
        var hats = Enumerable.Range(0, 3).Select(static _ => new Node { IsOn = false }).ToList();
        SkinsList Wear(int hat) =>
            new() { skins = { new SkinInfo { objectToActive = { hats[hat] }, objectToDisable = [.. hats.Where(other => other != hats[hat])] } } };
        var skin = new UpgradedSkinComponent { skinsByUpgradeInfo = { [1] = Wear(0), [3] = Wear(1), [5] = Wear(2) } };

        foreach (var (level, hat) in (ReadOnlySpan<(int, int)>)[(0, -1), (1, 0), (4, 1), (5, 2), (9, 2), (2, 0)])
        {
            skin.UpgradeApplied(level, false);
            Assert.Equal(hat, hats.FindIndex(static node => node.IsOn));
        }
    }
}
