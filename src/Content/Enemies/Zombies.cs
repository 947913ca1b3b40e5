namespace Content;

/// <summary>Whoever fell once and came back. Waves can name them, and in some levels everybody comes as one.</summary>
public static class Zombies
{
    public static readonly EnemyKind Riflemen = Foes.Riflemen.Risen(), Shotgunners = Foes.Shotgunners.Risen(), Grenadiers = Foes.Grenadiers.Risen(),
        Kamikazes = Foes.Kamikazes.Risen(), Flamethrowers = Foes.Flamethrowers.Risen();

    public static readonly ZombieReplacer Shipped = new()
    {
        zombieByUnit =
        {
            [Foes.Riflemen.Template] = Riflemen.Template, [Foes.Shotgunners.Template] = Shotgunners.Template, [Foes.Grenadiers.Template] = Grenadiers.Template,
            [Foes.Kamikazes.Template] = Kamikazes.Template, [Foes.Flamethrowers.Template] = Flamethrowers.Template,
        },
    };
}
