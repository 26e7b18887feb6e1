namespace Engine;

/// <summary>What a camera does to its picture before it draws.</summary>
public enum CameraClear { Sky = 1, Color = 2, Depth = 3, Nothing = 4 }
