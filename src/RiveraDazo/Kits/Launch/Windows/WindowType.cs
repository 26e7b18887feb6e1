namespace RiveraDazo.Kits.Launch;

/// <summary>The canvas a window stands on; a later one covers the earlier ones.</summary>
public enum WindowType { Normal, Modal, Tips, System }
