namespace RiveraDazo.TinyFish;

/// <summary>A place where a fish may appear, in the world.</summary>
public readonly record struct FishPosition(float vx, float vy);
