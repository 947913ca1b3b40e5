namespace Game;

/// <summary>Runs the level of one game mode. The game scene finds it in the mode's scene, hands it what all modes share, and asks for the level.</summary>
public interface ILevelManager
{
    CameraController CameraController { get; set; }

    /// <summary>The squad hangs below this node.</summary>
    Node PlayerRoot { get; set; }

    /// <summary>One for each set of game modes.</summary>
    List<ITemplate<PlayerController>> PlayerControllers { get; set; }

    /// <summary>Null until it is created.</summary>
    SaveBaseLevel? CurrentLevel { get; }

    void CreateLevel();

    /// <summary>Stores what belongs to the mode.</summary>
    void SaveAdditionalInfo();
}
