namespace BrickRunnerEnter;

/// <summary>Tags of what stands on the course.</summary>
public enum Obst { Obstacle, Boundary, Wall, Player, CubeHole, CubeHoleVictory, Reactive, CubeCorner, Teleport, CubeArrow, CubeStop, CubeDanger }
