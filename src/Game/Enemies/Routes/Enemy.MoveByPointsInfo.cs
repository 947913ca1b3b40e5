namespace Game;

public partial class Enemy
{
    /// <summary>A route, and how far along it one enemy is.</summary>
    public class MoveByPointsInfo
    {
        public List<Node> points = [];

        /// <summary>Metres over the ground from which the present point counts as reached, and each later one.</summary>
        public float threshHold, nextPointThreshHold;
        public int currentPointIndex;

        /// <summary>There is still a point to go to.</summary>
        public bool isNeedCheckPoints;

        /// <summary>Metres to the side. From 10 on, its speed decides.</summary>
        public float customXOffset;

        /// <summary>To which side that is.</summary>
        public Vector3 LocalRightDirection { get; set; } = Vector3.UnitX;

        /// <summary>Nothing before the first point.</summary>
        public Vector3 ForwardDirection { get; set; }

        protected virtual bool IsEndless => false;

        internal void Begin(List<Node> route, float nearEnough, float aside)
        {
            (points, currentPointIndex, isNeedCheckPoints) = (route, 0, true);
            threshHold = nextPointThreshHold = nearEnough;
            (customXOffset, LocalRightDirection, ForwardDirection) = (aside, Vector3.UnitX, default);
        }

        /// <summary>False at the end of the route.</summary>
        internal bool GoToNextPoint()
        {
            var reached = points[currentPointIndex];
            if (currentPointIndex < points.Count - 1)
                currentPointIndex++;
            else if (IsEndless)
                currentPointIndex = 0;
            else
                return isNeedCheckPoints = false;
            if (points[currentPointIndex] is var next && !next.Exists())
                return true;
            ForwardDirection = (next.Position - reached.Position).ToDirection();
            LocalRightDirection = ForwardDirection.RotatePointByYAxis(MathF.PI / 2);
            return true;
        }
    }

    /// <summary>A route that belongs to an enemy placed in the level.</summary>
    public sealed class CustomMoveByPointsInfo : MoveByPointsInfo
    {
        /// <summary>From the last point back to the first.</summary>
        public bool isLooped;

        protected override bool IsEndless => isLooped;
    }
}
