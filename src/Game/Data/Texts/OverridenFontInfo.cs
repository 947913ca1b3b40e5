namespace Game;

/// <summary>The font that a language needs beside the main one.</summary>
public sealed record OverridenFontInfo(QanLanguage systemLanguage, string fontPath);
