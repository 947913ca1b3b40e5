namespace Game;

/// <summary>For upgraded models that pitch by a node of their own.</summary>
public class MissileLauncherOverridesInfo : UnitOverridesInfo
{
    public Node? newLauncherTransformForXRotation;

    public Node? NewLauncherTransformForXRotation => newLauncherTransformForXRotation;
}
