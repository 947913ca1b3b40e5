namespace Engine;

/// <summary>Passes the news of a step to the components on the colliders' nodes, on both sides.</summary>
internal static class Contacts
{
    public static void Pass(World world)
    {
        for (var next = 0; next < world.News.Length; next++)
        {
            ref readonly var news = ref world.News[next];
            if (!world.IsStillTrue(news))
                continue;
            var (a, b) = (world.Handles[news.A], world.Handles[news.B]);
            if (news.Kind is NewsKind.Struck or NewsKind.Parted)
            {
                Collide(new Collision(a, b, news.Point, -news.Normal, news.Speed), news.Kind);
                Collide(new Collision(b, a, news.Point, news.Normal, -news.Speed), news.Kind);
            }
            else
            {
                Touch(a, b, news.Kind);
                Touch(b, a, news.Kind);
            }
        }
    }

    private static void Collide(in Collision collision, NewsKind kind)
    {
        foreach (var listener in collision.Own.Node.AllOf<ICollided>())
        {
            try
            {
                if (!collision.Own.IsEnabled || !listener.Exists())
                    continue;
                if (kind == NewsKind.Struck)
                    listener.Struck(collision);
                else
                    listener.Parted(collision);
            }
            catch (Exception error)
            {
                Log.Error($"{listener} failed as {collision.Own} met or left {collision.Other}.", error);
            }
        }
    }

    private static void Touch(Collider own, Collider other, NewsKind kind)
    {
        foreach (var listener in own.Node.AllOf<ITouched>())
        {
            try
            {
                if (!own.IsEnabled || !listener.Exists())
                    continue;
                if (kind == NewsKind.Entered)
                    listener.Entered(own, other);
                else
                    listener.Left(own, other);
            }
            catch (Exception error)
            {
                Log.Error($"{listener} failed as {other} came or went.", error);
            }
        }
    }
}
