namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>A text, the path of a picture, or something that the level shows itself.</summary>
public enum HintType { STRING, IMAGE, OTHER }
