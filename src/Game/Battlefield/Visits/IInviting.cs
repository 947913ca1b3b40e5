namespace Game;

/// <summary>Wants the squad to stop.</summary>
public interface IInviting
{
    /// <summary>A stop here and now is answered. Whatever shows the invitation is bright as long as that is so.</summary>
    bool IsInviting { get; }
}
