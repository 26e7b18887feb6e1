namespace ZAZIzeves.MapScripts;

/// <summary>How the figure comes to a level.</summary>
public enum TranslationType { Teleportation, Walk }
