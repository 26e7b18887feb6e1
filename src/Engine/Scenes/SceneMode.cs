namespace Engine;

/// <summary>How a scene comes: in place of all others, or beside them.</summary>
public enum SceneMode { Single, Additive }
