namespace RiveraDazo.ZadeDud;

/// <summary>Special places of a level.</summary>
public enum PlaceType { Start, End, Boss, None }
