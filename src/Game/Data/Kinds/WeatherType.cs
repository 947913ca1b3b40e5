namespace Game;

/// <summary>Whose clothes soldiers wear, and which land a level has.</summary>
public enum WeatherType
{
    None = 0,
    Default = 1,
    Winter = 2,
    Desert = 3,
    Any = 50,
}
