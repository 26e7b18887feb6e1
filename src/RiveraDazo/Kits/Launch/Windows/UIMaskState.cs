namespace RiveraDazo.Kits.Launch;

/// <summary>Free, or behind a window.</summary>
public enum UIMaskState { None, Use }
