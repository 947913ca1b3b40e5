namespace Content;

public static partial class TowerKinds
{
    /// <summary>Sends out soldiers who hold the road before it.</summary>
    public static readonly Template<BaseUnit> SoldierBarrack = new("Towers/SoldierBarrack", static () =>
    {
        ReadOnlySpan<Vector3> places = [new(-0.75f, 0, 3), new(0.75f, 0, 3), new(-2.25f, 0, 3), new(2.25f, 0, 3), new(0, 0, 4)]; // the last star's man leads
        var post = new Emplacement(TowerUnitType.SoldierBarrack);
        var bar = new UnitBar { Width = 0.7f, Colour = 0xFFC02E };
        var grow = new ScaleAnimation { setInBegin = true, showUiAnimationInfo = new(0.25f, 0) { ease = Ease.OutBack }, hideUiAnimationInfo = new(0.15f, 0) };
        var barrack = new SoldierBarrackUnit
        {
            soldiersCount = 2, delayForSpawn = 5, delayBetweenCharacterSpawn = 0.5f, rotatePlayerAnimationInfo = new(0.3f, 0),
            soldierBarrackReloadingBar = new SoldierBarrackReloadingBar { reloadingImage = bar, showHideAnimation = grow },
        };
        barrack.OnSoldiersOut += () => TowerSounds.SoldiersOut.PlayAt(barrack.Node.Position);
        var reloading = new Node("Reloading")
        {
            LocalPosition = new Vector3(0, post.Data.healthbarPositionTransform!.LocalPosition.Y + 1.1f, 0),
            Components = { bar, grow, barrack.soldierBarrackReloadingBar },
        };
        var node = post.Found(barrack, new SoldierBarrackSkillsComponent(), reloading);
        foreach (var at in places)
        {
            var place = new Node("Place") { LocalPosition = at };
            node.Children.Add(place);
            barrack.soldierInfos.Add(new SoldierInfo { soldierPoint = place, player = SoldierKinds.Guard });
        }
        return node;
    });
}
