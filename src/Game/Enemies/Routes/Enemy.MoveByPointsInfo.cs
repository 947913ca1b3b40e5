namespace Game;

public partial class Enemy
{
    /// <summary>A route, and how far along it one enemy is.</summary>
    public class MoveByPointsInfo
    {
        /// <summary>Metres around a point in which many may hinder one another, and that he must come nearer in so many seconds to go on trying.</summary>
        private const float CrowdSize = 4, Progress = 0.1f, Patience = 1;

        public List<Node> points = [];

        /// <summary>Metres over the ground from which the present point counts as reached, and each later one.</summary>
        public float threshHold, nextPointThreshHold;
        public int currentPointIndex;

        /// <summary>There is still a point to go to.</summary>
        public bool isNeedCheckPoints;

        /// <summary>Metres to the side. From 10 on, its speed decides.</summary>
        public float customXOffset;

        /// <summary>Metres to the present point when he last came nearer, and the seconds since.</summary>
        private float nearest = float.MaxValue, heldUp;

        /// <summary>To which side that is.</summary>
        public Vector3 LocalRightDirection { get; set; } = Vector3.UnitX;

        /// <summary>Nothing before the first point.</summary>
        public Vector3 ForwardDirection { get; set; }

        protected virtual bool IsEndless => false;

        internal void Begin(List<Node> route, float nearEnough, float aside)
        {
            points = route;
            currentPointIndex = 0;
            isNeedCheckPoints = true;
            threshHold = nextPointThreshHold = nearEnough;
            customXOffset = aside;
            LocalRightDirection = Vector3.UnitX;
            ForwardDirection = default;
            nearest = float.MaxValue;
            heldUp = 0;
        }

        /// <summary>
        /// One step. Tanks that push one another away from a point would never reach it: whoever gets no nearer goes on. Only the last point is worth any wait.
        /// </summary>
        /// <param name="canWalk">whoever is frozen or waits is not held up by others</param>
        internal bool IsReached(float distance, bool canWalk)
        {
            if (distance <= threshHold)
                return true;
            if (distance < nearest - Progress)
                (nearest, heldUp) = (distance, 0);
            else if (canWalk)
                heldUp += Clock.PhysicsStep;
            return heldUp > Patience && distance < CrowdSize && currentPointIndex < points.Count - 1;
        }

        /// <summary>False at the end of the route.</summary>
        internal bool GoToNextPoint()
        {
            var reached = points[currentPointIndex];
            nearest = float.MaxValue;
            heldUp = 0;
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
