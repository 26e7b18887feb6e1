namespace Engine;

/// <summary>How far a task of a behaviour tree is.</summary>
public enum TreeStatus { Ready, Running, Succeeded, Failed }
