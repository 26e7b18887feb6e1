namespace SeparateAnimals;

/// <summary>How the looks of the rope's pieces follow each other.</summary>
public enum SegmentSelectionMode { RoundRobin, Random }
