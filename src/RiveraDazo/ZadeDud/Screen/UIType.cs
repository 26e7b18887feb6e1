namespace RiveraDazo.ZadeDud;

/// <summary>Kinds of panels.</summary>
public enum UIType { Money = 1001 }
