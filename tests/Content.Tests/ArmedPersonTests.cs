namespace Content.Tests;

public class ArmedPersonTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(60, 0)]
    [InlineData(-35, 20)]
    public void TheMuzzleLiesAtTheEndOfTheDrawnBarrel(float yaw, float pitch)
    {
        App.Reset(new AppOptions { Seed = 1, Draw = static () => { } });
        foreach (var figure in (Figure[])[SoldierKinds.Soldier.Figures, SoldierKinds.RocketBomber.Figures, SoldierKinds.MiniGun.Figures, Foes.Snipers.Figure])
        {
            var person = new ArmedPerson(figure);
            person.Model.SetParent(null);
            person.Animator.SetBool("IsInFight", true);
            Step(20);
            var still = BarrelEnd();
            Near(person.Muzzle.Position, still);
            Assert.True(still.X > 0, $"{figure} holds the weapon in the left hand.");

            person.Spine.LocalAngles = new Vector3(0, yaw, -pitch);
            Step(1);
            Near(person.Muzzle.Position, BarrelEnd());
            var ahead = person.Model.ToLocalDirection(person.Muzzle.Forward);
            Assert.Equal(yaw, float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z)), 0.5f);

            Vector3 BarrelEnd()
            {
                // The muzzle of the figure at rest, taken along by the bone that holds the weapon.
                var pose = Pose.Rest;
                var rest = new Matrix4x4[figure.Skeleton.Bones.Length];
                var now = new Matrix4x4[figure.Skeleton.Bones.Length];
                figure.Moves.Clips.First(static clip => clip.Name == "Aim").Shape(0, ref pose);
                figure.Skeleton.Solve(pose, Quaternion.Identity, default, rest);
                ((IPoser)person.Animator).Pose(now);
                Matrix4x4.Invert(rest[Human.Held], out var back);
                return person.Model.ToWorldPoint(Vector3.Transform(figure.Muzzle, back * now[Human.Held]));
            }
        }

        static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.12f, $"expected {expected}, got {actual}");
    }

    [Fact]
    public void WhoFallsLiesStillAndSinksWithHisNode()
    {
        App.Reset(new AppOptions { Seed = 1, Draw = static () => { } });
        var person = new ArmedPerson(SoldierKinds.Soldier.Figures);
        person.Model.SetParent(null);
        Step(5);
        Assert.True(HeadHeight() > 1.1f);
        person.Limp.Fall(new Vector3(1, 3, -6));
        Step(150);
        var lying = HeadHeight();
        Assert.InRange(lying, 0.05f, 0.7f);
        Step(20);
        Assert.Equal(lying, HeadHeight());
        person.Model.Position -= Vector3.UnitY;
        Step(1);
        Assert.Equal(lying - 1, HeadHeight(), 0.001f);
        person.Limp.Rise();
        Step(1);
        Assert.True(HeadHeight() > 0.1f);

        float HeadHeight()
        {
            var bones = new Matrix4x4[Human.Bones];
            ((IPoser)person.Animator).Pose(bones);
            return person.Model.ToWorldPoint(Vector3.Transform(Human.Neck * SoldierKinds.Soldier.Figures.Default.Skeleton.Size, bones[Human.Head])).Y;
        }
    }

    private static void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
            App.Frame(Clock.PhysicsStep);
    }
}
