namespace Engine;

/// <summary>What the client runs on. The phones are named for tables and scripts that compare with their numbers.</summary>
public enum Platform { MacOS = 1, Windows = 2, Linux = 3, IOS = 8, Android = 11 }
