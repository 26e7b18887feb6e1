namespace ZoraVurEzororu;

/// <summary>An area for a barracks, or one for a card.</summary>
public enum BoxAreaType { Barracks, Table }
