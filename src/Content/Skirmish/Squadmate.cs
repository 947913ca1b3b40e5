namespace Content;

/// <summary>Runs to his place beside the others, with his chest towards the foe.</summary>
internal sealed class Squadmate(SquadLead lead, int number, Gunner gunner, Body body, ArmedPerson person) : Component, IPhysicsStep
{
    private const float Speed = 7, Near = 0.25f, Hurry = 4, DegreesPerSecond = 540, MostTwist = 100;

    private static readonly Parameter running = "IsRunning", backward = "IsBackward";

    void IPhysicsStep.PhysicsStep()
    {
        var way = (lead.PlaceOf(number) - Node.Position) with { Y = 0 };
        var distance = way.Length();
        var isRunning = distance > Near;
        var aim = gunner.Foe is { } foe ? (foe.Node.Position - Node.Position) with { Y = 0 } : Vector3.Zero;
        var isBackward = false;
        if (isRunning)
        {
            var wanted = way / distance * MathF.Min(Speed, distance * Hurry);
            body.AddVelocity(wanted * (body.Drag * Clock.PhysicsStep / (1 - body.Drag * Clock.PhysicsStep)));
            isBackward = aim != Vector3.Zero && MathF.Abs(Turning.Shortest(Yaw(way), Yaw(aim))) > MostTwist;
        }
        var face = isRunning ? isBackward ? -way : way : aim;
        if (face != Vector3.Zero)
            Node.Rotation = Turning.Step(Node.Rotation, Turning.Towards(face), DegreesPerSecond * Clock.PhysicsStep);
        person.Animator.SetBool(running, isRunning);
        person.Animator.SetBool(backward, isBackward);
    }

    private static float Yaw(Vector3 way) => float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
}
