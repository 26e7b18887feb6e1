namespace RiveraDazo.UlvikVadoDira;

/// <summary>Where an object of the grid was before a move.</summary>
/// <param name="index">The move, from 1.</param>
/// <param name="isActive">Whether it was to be seen.</param>
/// <param name="gridIndex">Its cell.</param>
public readonly record struct Snapshot(int index, bool isActive, Vector2Int gridIndex);
