namespace Game;

/// <summary>What tasks know of their scene. Those that take this record count in every scene.</summary>
public class TaskSharedInfo;
