using System.Reflection;

namespace Content.Tests;

public class ListenerTests : FlowTest
{
    /// <summary>Static events outlive every scene: whoever forgets to leave one hears of the next battle, too, and keeps his own in memory.</summary>
    [Fact]
    public void NobodyListensWhoseBattleIsOver()
    {
        foreach (var path in Campaign.Paths)
        {
            Start(GameScene.Scene);
            LevelManager.TestLevelPath = path;
            Until(static () => IsSquadFree, 10);
            Level!.CreateAllUnitsDebug();
            Level.WaveController.ForceStartWave();
            Frames(5 * 50);
            LevelManager.Instance.GoHome();
            Until(static () => IsOnlyLoaded(ScenesNames.MENU_SCENE_NAME), 20);
            Assert.Empty(FindForgotten());
        }
    }

    private static IEnumerable<string> FindForgotten() =>
        from assembly in (Assembly[])[typeof(App).Assembly, typeof(Level).Assembly, typeof(Campaign).Assembly]
        from type in assembly.GetTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where field.FieldType.IsAssignableTo(typeof(Delegate))
        from call in ((Delegate?)field.GetValue(null))?.GetInvocationList() ?? []
        where call.Target is { } listener && !listener.Exists()
        select $"{type.Name}.{field.Name} still calls {call.Target}";
}
