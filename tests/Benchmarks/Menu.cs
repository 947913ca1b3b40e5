using System.Diagnostics;

namespace Benchmarks;

/// <summary>The menu of a player with two hundred soldiers: how long it takes to come to a part of it, and what a frame of scrolling costs.</summary>
internal sealed class Menu : IBenchmark
{
    private const int Cards = 200, Visits = 9, Settling = 60, Scrolled = 50;
    private const float StepOfFinger = 9; // canvas units a frame

    private static readonly PlayerUnitType[] kinds = Enum.GetValues<PlayerUnitType>()[1..];

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        using var game = new WindowedGame("Menu", View.Column / 4);
        var isDrawn = false;
        App.Start(new AppOptions { Seed = 1, Draw = () => Draw(game, isDrawn) }, MenuScene.Scene);
        Fill();
        Scenes.Load(MenuScene.Scene.Name);
        Play(game, Settling);
        var parts = MainMenuManager.Instance.menuPartControllers.ConvertAll(static part => part.MenuPartType);
        var entries = parts.ToDictionary(static part => part, static _ => new List<double>());
        for (var visit = 0; visit <= Visits; visit++)
        {
            foreach (var part in parts)
            {
                var milliseconds = Enter(part);
                Play(game, Settling);
                if (visit > 0) // code that runs for the first time is slow
                    entries[part].Add(milliseconds);
            }
        }
        foreach (var (part, times) in entries)
            yield return ($"enter_{part}_milliseconds".ToLowerInvariant(), times.Median());
        yield return ("enter_milliseconds", entries.Values.Max(static times => times.Median()));
        isDrawn = true;
        Play(game, 1);
        Canvases.PaintsInMemory = false; // players have a graphics card, for which nobody takes notes of each picture
        var scrolling = parts.ToDictionary(static part => part, part => BytesOfScrolling(game, part));
        foreach (var (part, bytes) in scrolling)
            yield return ($"scroll_{part}_bytes".ToLowerInvariant(), bytes);
        yield return ("scroll_bytes", scrolling.Values.Max());
    }

    /// <summary>Only scrolling is watched: the rest is about the work behind the picture.</summary>
    private static void Draw(WindowedGame game, bool isDrawn)
    {
        if (isDrawn)
            game.Draw();
    }

    private static void Fill()
    {
        ProgressManager.LastCompletedLevel = 12;
        SaveManager.RankLevel = 10;
        SaveManager.CardsSavedInfos = [.. Enumerable.Range(0, Cards).Select(static i => new CardSavedInfo
        {
            characterType = kinds[i % kinds.Length], cardLevel = 1 + i % 10, key = $"{kinds[i % kinds.Length]}|{i}",
            isEquipped = i < 9, fieldPlaceIndex = i < 9 ? i : -1,
        })];
        foreach (var kind in kinds)
            UnitCardsStorage.AddUpgradeCards(kind, 10 * (int)kind, null, true);
        UnitCardsStorage.Clear();
    }

    /// <summary>All that happens between the press and the first picture.</summary>
    private static double Enter(MenuPartType part)
    {
        var start = Stopwatch.GetTimestamp();
        MainMenuManager.Instance.GoToMenuPart(part);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>In a frame, while a finger pulls the part's list up; 0 where there is none.</summary>
    private static double BytesOfScrolling(WindowedGame game, MenuPartType part)
    {
        MainMenuManager.Instance.GoToMenuPart(part);
        Play(game, Settling);
        if (Scenes.Find<Scroll>() is not { } list)
            return 0;
        Pull(game, list);
        return Math.Min(Pull(game, list), Pull(game, list));
    }

    private static double Pull(WindowedGame game, Scroll list)
    {
        const int finger = 1;
        list.Position = 1;
        Play(game, 4);
        var middle = list.Rect.PointAt(Spot.Centre);
        var place = new Vector2(middle.X, middle.Y);
        Touches.Press(finger, place);
        Play(game, 4);
        var bytes = new double[Scrolled];
        for (var i = 0; i < Scrolled; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Touches.Move(finger, place += new Vector2(0, StepOfFinger));
            Play(game, 1);
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Touches.Release(finger, place);
        return bytes.Median(); // a countdown writes its text anew each second
    }

    private static void Play(WindowedGame game, int frames)
    {
        for (; frames > 0; frames--)
            game.Step(Clock.PhysicsStep);
    }
}
