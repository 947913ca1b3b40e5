/*
 * Saves the state of one reward; without a key, only its place in the list identifies it.
 */
namespace Game;

public sealed class TaskRewardSavedInfo
{
    public TaskCardState state;
}
