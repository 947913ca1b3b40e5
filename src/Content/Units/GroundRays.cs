namespace Content;

public static class GroundRays
{
    public static readonly Template<BatchRaycastManager> Manager = new("Managers/GroundRays", static () =>
        new Node { Components = { new BatchRaycastManager() } });
}
