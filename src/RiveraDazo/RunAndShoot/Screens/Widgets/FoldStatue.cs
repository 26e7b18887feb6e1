namespace RunAndShootEnter;

/// <summary>(The name is fixed.)</summary>
public enum FoldStatue { FadeIn = 1, FadeOut }
