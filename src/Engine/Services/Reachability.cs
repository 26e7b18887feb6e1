namespace Engine;

/// <summary>How the internet is reached.</summary>
public enum Reachability { None, Carrier, Local }
