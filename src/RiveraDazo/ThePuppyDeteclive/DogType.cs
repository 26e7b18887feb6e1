namespace ThePuppyDeteclive;

/// <summary>A breed.</summary>
public enum DogType { type01, type02, type03, type04, type05, invalid }
