namespace Ostrel.Battle;

/// <summary>Where a floating text takes its colours from: its style, or whoever asked for it.</summary>
public enum TextType { number, buff }
