namespace Game;

public sealed class EffectGenerateList
{
    public List<EffectGenerationInfo> effectGenerateInfos = [];
}
