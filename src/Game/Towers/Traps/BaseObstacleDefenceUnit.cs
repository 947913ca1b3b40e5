namespace Game;

/// <summary>Sells an obstacle: one that stands in the level already, or a new one each time.</summary>
public sealed class BaseObstacleDefenceUnit : OneTimeDefenceUnit
{
    public BaseVisualController? hologramController;

    /// <summary>Made anew at each purchase.</summary>
    public ITemplate<BaseObstacle>? obstacleTemplate;

    /// <summary>In place of a template.</summary>
    public BaseObstacle? obstacle;

    public override void Initialize()
    {
        if (hologramController is not null && !hologramControllers.Contains(hologramController))
        {
            hologramControllers.Add(hologramController);
            hologramController.Initialize(0);
        }
        base.Initialize();
    }

    protected override void Wake()
    {
        base.Wake();
        obstacle?.StopWork();
    }

    protected override void ResourcesSpawned()
    {
        base.ResourcesSpawned();
        var bought = obstacleTemplate is null ? obstacle! : Pool.Take(obstacleTemplate, Node);
        bought.StartWork();
        bought.OnKilled += Obstacle_OnKilled;
    }

    private void Obstacle_OnKilled(BaseObstacle killedObstacle)
    {
        killedObstacle.OnKilled -= Obstacle_OnKilled;
        PrepareForNewUnit();
        killedObstacle.StopWork();
    }
}
