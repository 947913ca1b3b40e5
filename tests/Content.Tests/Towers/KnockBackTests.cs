namespace Content.Tests;

public class KnockBackTests
{
    private const float TowerAt = 12, ThrowsBack = 2;

    /// <summary>As he comes into its circle, and when he has passed it.</summary>
    [Theory]
    [InlineData(12)]
    [InlineData(2)]
    public void ABlowSendsARiflemanBackWhereHeCameFrom(float builtWhenAt)
    {
        Road.Open();
        var spot = TowerKinds.KnockBackTower.Spot.Create(new Vector3(3, 0, TowerAt), Quaternion.Identity);
        spot.Initialize();
        var rifleman = Road.Send(Foes.Riflemen.Template);
        rifleman.MaxHealthPoints = 1e5f;
        rifleman.SetCurrentHealth(1e5f);
        Assert.True(Road.Wait(30, () => rifleman.Position.Z < TowerAt + builtWhenAt));
        spot.SpawnUnit(true);
        var struck = float.NaN;
        rifleman.OnTakeDamage += _ => struck = rifleman.Position.Z;
        Assert.True(Road.Wait(10, () => rifleman.Position.Z > struck + ThrowsBack), $"struck at {struck}, now at {rifleman.Position.Z}");
    }
}
