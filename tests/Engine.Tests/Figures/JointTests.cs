namespace Engine.Tests;

public class JointTests : EngineTest
{
    private readonly Node turret = new("Turret") { LocalPosition = new Vector3(0, 2, 0) }, muzzle = new("Muzzle") { LocalPosition = new Vector3(0, 2, 1) };
    private readonly Animator animator;

    public JointTests()
    {
        var shift = new Clip("Shift", 1, static (float _, ref Pose pose) => pose[0].At = new Vector3(5, 0, 0)) { Loops = true };
        var skeleton = new Skeleton { Bones = [new Bone(-1, Vector3.Zero), new Bone(0, new Vector3(0, 2, 0))] };
        animator = new Animator { Figure = new Engine.Figure("Test", skeleton) { Moves = new Moves { Body = [new Move(shift)] } } };
        turret.Components.Add(new Joint { Bone = 1, Mode = JointMode.TurnsBone });
        muzzle.Components.Add(new Joint { Bone = 1 });
        new Node { LocalPosition = new Vector3(0, 0, 100), Components = { animator }, Children = { turret, muzzle } }.SetParent(null);
        Frame();
    }

    [Fact]
    public void ABoneTurnsWithItsPivotAndTakesAnotherNodeAlong()
    {
        Near(new Vector3(5, 2, 101), muzzle.Position);
        turret.LocalAngles = new Vector3(0, 90, 0);
        Frame();
        Near(new Vector3(6, 2, 100), muzzle.Position);
        Near(Vector3.UnitX, muzzle.Forward);
        Near(new Vector3(0, 2, 100), turret.Position); // nobody moves an aim pivot but the game
    }

    [Fact]
    public void ALimpBoneGoesWhereItsNodeGoesAndComesBack()
    {
        var joint = muzzle.Need<Joint>();
        joint.Mode = JointMode.LeadsBone;
        Near(new Vector3(5, 2, 101), muzzle.Position); // it begins where it was
        muzzle.Position = new Vector3(0, 9, 101);
        Frame();
        Near(new Vector3(0, 9, 100), animator.Node.ToWorldPoint(Vector3.Transform(new Vector3(0, 2, 0), animator.BoneAt(1))));
        joint.Mode = JointMode.FollowsBone;
        Frame();
        Near(new Vector3(5, 2, 101), muzzle.Position);
    }

    [Fact]
    public void AGunGoesAroundWithItsTurret()
    {
        turret.Need<Joint>().Destroy();
        turret.Children.Add(new Node { LocalPosition = Vector3.UnitZ, Components = { new Joint { Bone = 1, Mode = JointMode.CarriesBone } } });
        turret.LocalAngles = new Vector3(0, 90, 0);
        Frame();
        Near(new Vector3(1, 2, -5), Vector3.Transform(new Vector3(0, 2, 1), animator.BoneAt(1))); // its own move takes it 5 to what was its right
    }

    [Fact]
    public void ANodeThatIsOffTakesItsBoneAway()
    {
        muzzle.IsOn = false;
        Frame();
        Near(Vector3.Zero, Vector3.Transform(new Vector3(3, 4, 5), animator.BoneAt(1)));
    }

    [Fact]
    public void ANeckTurnsToItsTargetAsFarAsItMay()
    {
        turret.Destroy();
        Frame();
        var target = new Node { LocalPosition = new Vector3(15, 2, 100) };
        var aim = new Aim { Bone = 1 };
        animator.Node.Components.Add(aim);
        aim.Target = target;
        Expect(80); // it stands at a right angle
        aim.Weight = 0.5f;
        Expect(40);
        aim.IsOn = false;
        Expect(0);

        void Expect(float degrees)
        {
            Frame();
            var front = Vector3.TransformNormal(Vector3.UnitZ, animator.BoneAt(1));
            Assert.Equal(degrees, float.RadiansToDegrees(MathF.Atan2(front.X, front.Z)), 0.01f);
        }
    }
}
