namespace FindToilet;

/// <summary>How the walker moves. An edge is a slope: he goes on while he rises or sinks.</summary>
public enum PlayerStatus { Forward, Up, Down, SpecialDown, UpEdge, DownEdge }
