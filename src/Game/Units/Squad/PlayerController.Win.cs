namespace Game;

/// <summary>The level is won: the camera swings round, everybody faces it and dances.</summary>
public sealed partial class PlayerController
{
    /// <summary>Sides from which it can be seen.</summary>
    private const int WinViews = 8;

    /// <summary>Metres on both sides of the sight, and above the ground, in which no building may stand.</summary>
    private const float WinSightRadius = 1;

    private readonly object danceAnimationId = new();

    public VirtualCamera? winVirtualCamera;
    public TweenAnimationInfo rotateToWinCameraAnimationInfo = new();

    public void Win()
    {
        if (AliveFriendlyCharacters.Count > 0)
        {
            EnableWinCamera();
            var characters = AliveFriendlyCharacters.ConvertAll(static member => (BaseCharacter)member);
            PlayWinDance(characters);
            RotateCharactersToCamera(characters, rotateToWinCameraAnimationInfo);
        }
        cameraController?.HideSigns();
        cameraController?.PlayConfetti();
    }

    /// <summary>It goes round the squad until it is in front of the first member, and farther while a building hides him.</summary>
    public void EnableWinCamera()
    {
        if (winVirtualCamera is not { } camera || AliveFriendlyCharacters.Count == 0)
            return;
        var forward = AliveFriendlyCharacters[0].Node.Forward with { Y = 0 };
        var way = (camera.Node.Position - Node.Position) with { Y = 0 };
        camera.Node.TurnAbout(Node.Position, Vector3.UnitY, forward.AngleTo(way));
        for (var view = 0; view < WinViews && IsHiddenFrom(camera.Node.Position); view++)
            camera.Node.TurnAbout(Node.Position, Vector3.UnitY, 360f / WinViews);
        cameraController?.SetMainVirtualCamera(camera);
    }

    public void RotateCharactersToCamera(List<BaseCharacter> characters, TweenAnimationInfo rotateInfo)
    {
        if (winVirtualCamera is null)
            return;
        foreach (var character in characters)
            character.RotateTo(winVirtualCamera.Node, rotateInfo);
    }

    /// <summary>By turns with a pause, until the squad is gone.</summary>
    public void PlayWinDance(List<BaseCharacter> characters)
    {
        foreach (var character in characters)
            character.PlayWinDance();
        DanceLater(LevelManager.Instance.WinDanceDuration, () =>
        {
            foreach (var character in characters)
                character.StopWinDance();
            DanceLater(LevelManager.Instance.WinDanceBreakDuration, () => PlayWinDance(characters));
        });
    }

    private bool IsHiddenFrom(Vector3 place)
    {
        var start = Node.Position + Vector3.UnitY * WinSightRadius;
        return Physics.Cast(Ray.Between(start, place with { Y = start.Y }, WinSightRadius), LayerMask.Barriers, out _);
    }

    private void DanceLater(float seconds, Action call) =>
        Tweens.Delay(seconds, call).SetClock(TweenClock.Real).SetId(danceAnimationId).LinkTo(Node);
}
