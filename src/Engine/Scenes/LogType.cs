namespace Engine;

/// <summary>The kinds of log entries; handlers and files rely on the numbers.</summary>
public enum LogType { Error = 0, Assert = 1, Warning = 2, Log = 3, Exception = 4 }
