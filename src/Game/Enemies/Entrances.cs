namespace Game;

internal static class Entrances
{
    private const int Draws = 12;

    /// <summary>Whoever is killed as he appears must have a body that can fall.</summary>
    private const float AlmostNothing = 0.01f;

    /// <summary>For those who come down at the same moment: of some places drawn by chance, the one farthest from all who came before.</summary>
    public static Vector3 FindRoom(List<Vector3> taken, Func<Vector3> draw)
    {
        var (best, most) = (draw(), -1f);
        for (var i = 0; i < Draws && taken.Count > 0; i++)
        {
            var place = draw();
            var room = taken.Min(other => Vector3.DistanceSquared(other, place));
            if (room > most)
                (best, most) = (place, room);
        }
        taken.Add(best);
        return best;
    }

    /// <summary>Appears out of nothing. Its full size is its template's, for its last life may have ended while it grew.</summary>
    public static void GrowIn(this BaseCharacter unit, TweenAnimationInfo info)
    {
        if (unit.Model is not { } model)
            return;
        var size = unit.Node.Template?.Sample.Get<BaseCharacter>()?.Model?.LocalScale ?? Vector3.One;
        Tweens.Kill(model);
        model.LocalScale = size * AlmostNothing;
        info.Setup(model.ScaleTo(size, info.Duration), unit.Node);
    }
}
