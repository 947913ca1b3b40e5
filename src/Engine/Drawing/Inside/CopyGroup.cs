namespace Engine;

/// <summary>
/// How a copy is drawn. The order matters: copies stand in it, so that whatever is drawn together (all plain ones, all that throw a shadow,
/// all with a look of their own) is one run.
/// </summary>
internal enum CopyGroup : byte { Plain, PlainWithShadow, OnlyShadow, SpecialWithShadow, Special, SeeThrough, Unseen }
