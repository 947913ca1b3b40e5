namespace Game;

public sealed class UpgradedParameters
{
    public List<UpgradedParameterInfo> parameters = [];
}
