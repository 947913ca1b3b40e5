namespace Game;

/// <summary>What a skill does for one character.</summary>
public abstract class Skill(BaseCharacter character)
{
    protected readonly BaseCharacter attachedCharacter = character;

    public virtual void UpdateSkill(float deltaTime) { }

    /// <summary>Takes back all that it still holds. When its character dies, and when it is dropped.</summary>
    public virtual void Release() { }
}
