namespace RiveraDazo.Kits.Launch;

/// <summary>How a window comes and goes.</summary>
public enum OpenAnimType { None, Position, Scale, Alpha, ScaleAndAlpha, Custom }
