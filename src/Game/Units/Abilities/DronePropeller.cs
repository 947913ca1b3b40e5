namespace Game;

/// <summary>Spins a set of propellers. Their angles are read once and only written after that.</summary>
public struct DronePropeller(params List<Node> propellers)
{
    public List<Node> propellers = propellers;
    public List<Vector3>? eulerAngles;

    /// <param name="addedAngle">in degrees</param>
    public void AddYAngle(float addedAngle)
    {
        eulerAngles ??= propellers.ConvertAll(static propeller => propeller.Angles);
        for (var i = 0; i < eulerAngles.Count; i++)
        {
            var angles = eulerAngles[i];
            angles.Y += addedAngle;
            if (angles.Y > 360)
                angles.Y -= 360;
            propellers[i].Angles = eulerAngles[i] = angles;
        }
    }
}
