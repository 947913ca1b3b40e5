using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>The parameters that a level changes; all others stay as they were.</summary>
public sealed class CardUpgradeInfo
{
    public List<UpgradedParameterInfo> upgradedParameterInfos = [];

    public bool TryGetUpgradeParameterInfo(CharacterParameterType type, [NotNullWhen(true)] out UpgradedParameterInfo? info) =>
        (info = upgradedParameterInfos.Find(parameter => parameter.characterParameterType == type)) is not null;
}
