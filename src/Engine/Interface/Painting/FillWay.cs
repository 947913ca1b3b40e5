namespace Engine;

/// <summary>From where an image fills up.</summary>
public enum FillWay { Left, Right, Bottom, Top, Round }
