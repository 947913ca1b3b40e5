namespace Game;

public sealed class CharacterParameterInfo
{
    public CharacterParameterType type;
    public float value;

    public CharacterParameterInfo() { }

    public CharacterParameterInfo(CharacterParameterType type, float value) => (this.type, this.value) = (type, value);

    /// <summary>Takes the value of another record of its kind.</summary>
    public void TryApplyParameters(CharacterParameterInfo other)
    {
        if (other.type == type)
            value = other.value;
    }

    public void TryApplyParameters(UpgradedParameterInfo info)
    {
        if (info.characterParameterType == type)
            value = info.GetResultValue();
    }
}
