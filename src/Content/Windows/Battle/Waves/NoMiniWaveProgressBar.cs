namespace Content;

/// <summary>The strip behind a wave's bar: full as soon as the wave has started.</summary>
public sealed class NoMiniWaveProgressBar : BaseMiniWaveProgressBar;
