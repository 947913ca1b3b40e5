/*
 * Shows a land through a camera that Flight moves anew in each late step. Without a touch it
 * wanders between two ends of the road; with one it follows the finger, and afterwards wanders on
 * from there.
 */
namespace Gallery;

/// <summary>A level's land as the player sees it. The view goes up the road and back; a finger drags it.</summary>
internal static class LandStand
{
    public static IEnumerable<Node> Around(LandPlan plan)
    {
        var camera = new Camera { Near = 10, Far = 120 };
        var scaler = new CameraScaler { mainCameras = { new CameraScale { camera = camera } }, scalingMode = ScalingMode.LogarithmScaling, logBase = 2.5f };
        return
        [
            new("Land") { Components = { new Land(plan) } },
            new("Camera") { Components = { camera, scaler, new Flight(plan.Map.End - 12) } },
        ];
    }

    private sealed class Flight(float length) : Component, ILateStep
    {
        private const float Distance = 47, Pitch = 52, MetresPerSecond = 3, MetresPerUnit = 0.013f;

        private Vector2 at = new(0, 12), last;
        private float way = 1;

        void ILateStep.LateStep()
        {
            if (Touches.All.Count == 0)
            {
                at.Y += way * MetresPerSecond * Clock.RealFrameSeconds;
                // Between 5 and the far end the direction stays as it was.
                way = at.Y > length ? -1 : at.Y < 5 ? 1 : way;
            }
            else
            {
                var touch = Touches.All[0];
                // A new touch has no earlier position to compare with, so it moves nothing yet.
                // After that, 100 units of dragging shift the view by 1.3 metres.
                at -= touch.IsNew ? Vector2.Zero : (touch.Position - last) * MetresPerUnit;
                last = touch.Position;
            }
            Node.Angles = new Vector3(Pitch, 0, 0);
            // Needs the angles set first, as Forward follows from them.
            Node.Position = new Vector3(at.X, 0, at.Y) - Node.Forward * Distance;
        }
    }
}
