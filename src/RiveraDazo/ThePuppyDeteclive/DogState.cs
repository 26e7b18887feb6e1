namespace ThePuppyDeteclive;

/// <summary>The first stands at the compare point.</summary>
public enum DogState { CompareOne, Wrong, Correct }
