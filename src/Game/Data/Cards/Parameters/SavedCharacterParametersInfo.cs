namespace Game;

public sealed class SavedCharacterParametersInfo
{
    public int upgradeLevelNumber;
    public List<CharacterParameterInfo> characterParametersInfos = [];
}
