namespace Game;

/// <summary>The level is won: the camera swings round, everybody faces it and dances.</summary>
public sealed partial class PlayerController
{
    /// <summary>Sides from which it can be seen.</summary>
    private const int WinViews = 12;

    /// <summary>Metres above the ground, where buildings are widest, and on both sides of the sight to each member, in which none may stand.</summary>
    private const float WinSightHeight = 1, WinSightRadius = 0.6f;

    /// <summary>So much wider would the squad have to stand for one more to be hidden.</summary>
    private const float MetresPerHidden = 10;

    /// <summary>Metres between the outermost member's middle and the rim of the picture.</summary>
    private const float RoomInWinPicture = 0.85f;

    /// <summary>Shares of the picture's half height, from its middle up to the title and down to the earnings, where each kind of tower has a line.</summary>
    private const float WinRoomAbove = 0.4f, MostWinRoomBelow = 0.28f, WinRoomWithoutTowers = 0.44f, WinRoomOfTower = 0.075f;

    /// <summary>Metres, with an arm up.</summary>
    private const float MemberHeight = 2.2f;

    private readonly object danceAnimationId = new();

    public VirtualCamera? winVirtualCamera;
    public TweenAnimationInfo rotateToWinCameraAnimationInfo = new();

    private static float WinRoomBelow
    {
        get
        {
            var damages = SaveManager.GetDefendUnitDamageInfos(ModesUtility.CurrentMode); // stored at the fight's end
            var useful = damages.Count(static info => info.damage > 0); // one of each kind
            return MathF.Min(MostWinRoomBelow, WinRoomWithoutTowers - Math.Min(useful, CardsWinWindowInfo.MostTowers) * WinRoomOfTower);
        }
    }

    public void Win()
    {
        if (AliveFriendlyCharacters.Count > 0)
        {
            EnableWinCamera();
            var characters = AliveFriendlyCharacters.ConvertAll(static member => (BaseCharacter)member);
            foreach (var member in playerFollowers)
                member.StayHere();
            PlayWinDance(characters);
            RotateCharactersToCamera(characters, rotateToWinCameraAnimationInfo);
        }
        cameraController?.HideSigns();
        cameraController?.PlayConfetti();
    }

    /// <summary>It goes round the squad, from before the first member to where buildings hide the fewest and they stand side by side.</summary>
    public void EnableWinCamera()
    {
        if (winVirtualCamera is not { } camera || AliveFriendlyCharacters.Count == 0)
            return;
        var middle = MiddleOfSquad();
        var forward = AliveFriendlyCharacters[0].Node.Forward with { Y = 0 };
        var way = (camera.Node.Position - Node.Position) with { Y = 0 };
        camera.Node.Position += middle - Node.Position;
        camera.Node.TurnAbout(middle, Vector3.UnitY, forward.AngleTo(way));
        var (best, least) = (0, float.MaxValue);
        for (var view = 0; view < WinViews; view++)
        {
            if (CountHiddenFrom(camera.Node.Position) * MetresPerHidden - WidthAcross(camera.Node.Right) is var harm && harm < least - 0.1f)
                (best, least) = (view, harm);
            camera.Node.TurnAbout(middle, Vector3.UnitY, 360f / WinViews);
        }
        camera.Node.TurnAbout(middle, Vector3.UnitY, 360f / WinViews * best);
        MakeRoomForAll(camera);
        cameraController?.SetMainVirtualCamera(camera);
        camera.LookAt = null; // it would turn to the leader alone
        camera.Reach = Vector3.Distance(camera.Node.Position, middle);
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

    /// <summary>At the controller's own height.</summary>
    private Vector3 MiddleOfSquad()
    {
        var sum = Vector3.Zero;
        foreach (var member in AliveFriendlyCharacters)
            sum += member.Position;
        return (sum / AliveFriendlyCharacters.Count) with { Y = Node.Position.Y };
    }

    private int CountHiddenFrom(Vector3 place)
    {
        var hidden = 0;
        foreach (var member in AliveFriendlyCharacters)
        {
            var sight = Ray.Between(member.Position with { Y = WinSightHeight }, place with { Y = WinSightHeight }, WinSightRadius);
            if (Physics.Cast(sight, LayerMask.Barriers, out _))
                hidden++;
        }
        return hidden;
    }

    private float WidthAcross(Vector3 direction)
    {
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var member in AliveFriendlyCharacters)
        {
            var place = Vector3.Dot(member.Position, direction);
            left = MathF.Min(left, place);
            right = MathF.Max(right, place);
        }
        return right - left;
    }

    /// <summary>Far enough away for everybody, and so high that even the last row dances below the title.</summary>
    private void MakeRoomForAll(VirtualCamera camera)
    {
        var (place, missing) = (camera.Node, 0f);
        var nearest = float.MaxValue;
        var bottom = float.MaxValue;
        var top = float.MinValue;
        var heightening = MathF.Tan(float.DegreesToRadians(camera.Lens / 2));
        var widening = heightening * (cameraController?.MainCamera?.Aspect ?? 1);
        foreach (var member in AliveFriendlyCharacters)
        {
            var way = member.Position - place.Position;
            var (distance, height) = (Vector3.Dot(way, place.Forward), Vector3.Dot(way, place.Up));
            missing = MathF.Max(missing, (MathF.Abs(Vector3.Dot(way, place.Right)) + RoomInWinPicture) / widening - distance);
            nearest = MathF.Min(nearest, distance);
            bottom = MathF.Min(bottom, height);
            top = MathF.Max(top, height + MemberHeight * place.Up.Y);
        }
        missing = MathF.Max(missing, (top - bottom) / (heightening * (WinRoomAbove + WinRoomBelow)) - nearest);
        place.Position += place.Up * (top - (nearest + missing) * heightening * WinRoomAbove) - place.Forward * missing;
    }

    private void DanceLater(float seconds, Action call) =>
        Tweens.Delay(seconds, call).SetClock(TweenClock.Unpaused).SetId(danceAnimationId).LinkTo(Node);
}
