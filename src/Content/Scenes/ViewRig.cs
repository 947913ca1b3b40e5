namespace Content;

/// <summary>The one real camera of a scene, and who moves it.</summary>
internal static class ViewRig
{
    /// <summary>Metres that it sees.</summary>
    private const float Far = 120;

    /// <summary>Metres from the camera to where confetti rises into its picture, on both sides.</summary>
    private const float ConfettiAway = 9, ConfettiAside = 1.6f, ConfettiBelow = 2.2f;

    /// <summary>Seconds after a win. The first one is when the view has swung round to the squad.</summary>
    private static readonly float[] salvos = [0.7f, 2, 3.3f];

    /// <summary>Put its node into the scene, too.</summary>
    public static CameraController Build()
    {
        var camera = new Camera { Far = Far };
        var brain = new CameraBrain();
        var depth = new CameraRenderDepthController();
        var controller = new CameraController { mainCamera = camera, brain = brain, cameraRenderDepthController = depth };
        var node = new Node("Camera") { Components = { camera, brain, depth, controller } };
        foreach (var side in Both.Sides)
        {
            var place = new Node("Confetti") { LocalPosition = new Vector3(side * ConfettiAside, -ConfettiBelow, ConfettiAway) };
            node.Children.Add(place);
            foreach (var delay in salvos)
                controller.confettiEffects.Add(new EffectGenerationInfo { effect = RewardEffects.Confetti, parent = place, delay = delay });
        }
        return controller;
    }
}
