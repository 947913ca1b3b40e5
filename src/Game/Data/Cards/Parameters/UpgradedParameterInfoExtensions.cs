namespace Game;

public static class UpgradedParameterInfoExtensions
{
    public static List<UpgradedParameterInfo> Clone(this List<UpgradedParameterInfo> infos) => infos.ConvertAll(info => info.Clone());
}
