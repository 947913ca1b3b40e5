namespace Game;

public struct UpgradedParametersList
{
    public List<UpgradedParameterInfo> infos = [];

    public UpgradedParametersList() { }
}
