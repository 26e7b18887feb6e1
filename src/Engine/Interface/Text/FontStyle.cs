namespace Engine;

/// <summary>How the characters of a font are drawn.</summary>
[Flags]
public enum FontStyle { Normal, Bold, Italic, BoldAndItalic }
