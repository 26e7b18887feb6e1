namespace RiveraDazo.UlvikRezurEr;

/// <summary>The colours of the first balls.</summary>
public enum EColor { None, red, blue, green, yellow }
