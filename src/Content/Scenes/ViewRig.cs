namespace Content;

/// <summary>The one real camera of a scene, and who moves it.</summary>
internal static class ViewRig
{
    /// <summary>Metres that it sees.</summary>
    private const float Far = 120;

    /// <summary>Metres in front of the camera where confetti bursts, on both sides.</summary>
    private const float ConfettiAway = 30, ConfettiAside = 5;

    /// <summary>Put its node into the scene, too.</summary>
    public static CameraController Build()
    {
        var (camera, brain, depth) = (new Camera { Far = Far }, new CameraBrain(), new CameraRenderDepthController());
        var controller = new CameraController { mainCamera = camera, brain = brain, cameraRenderDepthController = depth };
        var node = new Node("Camera") { Components = { camera, brain, depth, controller } };
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var place = new Node("Confetti") { LocalPosition = new Vector3(side * ConfettiAside, -ConfettiAside, ConfettiAway) };
            node.Children.Add(place);
            controller.confettiEffects.Add(new EffectGenerationInfo { effect = RewardEffects.Confetti, parent = place });
        }
        return controller;
    }
}
