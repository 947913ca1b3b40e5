namespace Engine;

/// <summary>From where an image fills up; round is clockwise from the top.</summary>
public enum FillWay { Left, Right, Bottom, Top, Round }
