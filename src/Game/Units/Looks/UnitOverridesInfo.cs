namespace Game;

/// <summary>What an upgraded model replaces of its character. Null leaves things as they are.</summary>
public class UnitOverridesInfo : Component
{
    public BaseBulletController? baseBulletController;
    public Node? rotationTransform, checkBulletDirectionController;

    public BaseBulletController? BaseBulletController => baseBulletController;
    public Node? RotationTransform => rotationTransform;
    public Node? CheckBulletDirectionController => checkBulletDirectionController;
}
