using System.Globalization;

namespace Player;

/// <summary>For how long somebody who has pressed "Start wave" for the first time in a level waits for an enemy, and for the first shot at one.</summary>
internal sealed class Opening
{
    private double begin = double.NaN, sight = double.NaN, shot = double.NaN;

    /// <summary>Forgotten with the game that is running.</summary>
    public Opening()
    {
        WaveController.OnWaveStartSpawn += (_, wave) => begin = wave == 0 ? Clock.Seconds : begin;
        BasePlayer.OnCharacterShooted += (_, _) => Shoot();
        BaseTower.OnTowerShooted += (_, _) => Shoot();
    }

    /// <summary>An enemy was seen, and somebody has shot.</summary>
    public bool IsOver => !double.IsNaN(sight + shot);

    /// <summary>Once in each frame.</summary>
    public void Look(SaveBaseLevel battle)
    {
        if (double.IsNaN(sight) && battle.WaveController.SpawnedInWaveUnits.Exists(IsSeen))
            sight = Clock.Seconds - begin;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"first enemy {sight:0.0} s, first shot {shot:0.0} s");

    /// <summary>Himself, also while he floats down high above his place.</summary>
    private static bool IsSeen(BaseUnit unit) => unit.Exists() && Eyes.See((unit as Enemy)?.model?.Position ?? unit.Position);

    private void Shoot()
    {
        if (double.IsNaN(shot) && !double.IsNaN(begin))
            shot = Clock.Seconds - begin;
    }
}
