namespace Game;

public class CameraController : Singleton<CameraController>
{
    /// <param name="shakeTime">in seconds</param>
    public void ShakeCurrentCamera(float shakeTime, float shakeAmplitude) { }
}
