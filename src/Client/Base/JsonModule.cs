namespace Ostrel.Base;

/// <summary>How JSON is laid out.</summary>
public enum JsonModule { Compact, Indented }
