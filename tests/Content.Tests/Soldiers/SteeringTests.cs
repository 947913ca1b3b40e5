using Xunit.Abstractions;

namespace Content.Tests;

public class SteeringTests(ITestOutputHelper output)
{
    [Fact]
    public void Show()
    {
        var squad = SquadField.Land(9);
        var members = squad.AllCharacters;
        SquadField.Push(0, 1);
        for (var i = 0; i < 15; i++) Line(i);
        SquadField.Release();
        output.WriteLine("released");
        for (var i = 0; i < 20; i++) Line(i);
        output.WriteLine("back");
        SquadField.Push(0, -1);
        for (var i = 0; i < 30; i++) Line(i);
        output.WriteLine("right");
        SquadField.Push(1, 0);
        for (var i = 0; i < 30; i++) Line(i);
        SquadField.Release();
        output.WriteLine("released");
        for (var i = 0; i < 20; i++) Line(i);

        void Line(int i)
        {
            var before = members[0].Position;
            var lead = squad.MainPointToFollow!.Position;
            SquadField.Run(0.02f);
            var l = squad.MainPointToFollow!.Position;
            output.WriteLine($"{i} lead {Vector3.Distance(lead, l) / 0.02f:0.000} v {(members[0].Position-before) / 0.02f:0.00} run {string.Concat(members.Select(m=>m.Animator!.GetBool("IsRunning") ? 1 : 0))} off {Vector3.Distance(members[0].Position, l + members[0].FollowOffset):0.00} yaw {members[0].Node.Angles.Y:0}");
        }
    }
}
