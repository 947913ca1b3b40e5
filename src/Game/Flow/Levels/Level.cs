namespace Game;

public class Level : Component
{
    public ModeType levelModeType = ModeType.TowerDefenceMode;
    public WeatherType weatherType = WeatherType.Default;

    /// <summary>As in meadow_01: saves and reports know the level by it.</summary>
    public string LevelKey => Node.Name.ToSnakeCase();
}
