namespace Engine;

/// <summary>Solid bullets have no room and are in no pair: each looks along its own way for the first thing that it strikes.</summary>
internal sealed partial class World
{
    private void FlyBullets()
    {
        for (var next = 0; next < awakeCount; next++)
        {
            var number = awake[next];
            ref var body = ref Bodies[number];
            if (!body.IsSwept || body.IsAsleep)
                continue;
            var struckBefore = body.HasStruck ? Details[number].Struck : 0;
            body.HasStruck = false;
            for (var bullet = body.FirstCollider; bullet != body.FirstTrigger; bullet = Colliders[bullet].Next)
            {
                var target = FirstInWay(number, bullet);
                if (target > 0 && target != struckBefore)
                    TellOfBullet(number, bullet, target);
            }
        }
    }

    /// <summary>Notes in the body how far it gets, and returns what it strikes there, or 0.</summary>
    private int FirstInWay(int number, int bullet)
    {
        ref var details = ref Details[number];
        ref readonly var ball = ref Colliders[bullet].Solid;
        var way = Motions[number].Velocity * StepSeconds;
        var (first, reach) = (0, 1f);
        var count = FindNear(ball.Extent.Along(way), Layers.MetBy(Colliders[bullet].Layer));
        foreach (var other in found.AsSpan(0, count))
        {
            ref readonly var target = ref Colliders[other];
            if (target.Body == number || (target.IsIgnoring && ignored.Contains(Pairs.Key(bullet, other))))
                continue;
            var startsInside = false;
            if (!Piercing.Meets(target.Solid, ball.Centre, way, ball.Radius, out var share, out var normal))
            {
                startsInside = Meeting.Find(target.Solid, ball, 0, spots) > 0;
                if (!startsInside)
                    continue;
                share = 0;
                normal = spots[0].Normal;
            }
            if (share >= reach || (!startsInside && Vector3.Dot(way, normal) >= 0))
                continue;
            details.Reach = reach = share;
            details.ReachNormal = normal;
            details.Struck = first = other;
            Bodies[number].HasStruck = true;
        }
        return first;
    }

    private void TellOfBullet(int number, int bullet, int target)
    {
        ref readonly var details = ref Details[number];
        ref readonly var ball = ref Colliders[bullet].Solid;
        var way = Motions[number].Velocity;
        var point = ball.Centre + way * (StepSeconds * details.Reach) - details.ReachNormal * ball.Radius;
        var speed = way - Motions[Colliders[target].Body].Velocity;
        Tell(bullet < target
            ? new News(NewsKind.Struck, bullet, target, point, -details.ReachNormal, -speed)
            : new News(NewsKind.Struck, target, bullet, point, details.ReachNormal, speed));
    }
}
