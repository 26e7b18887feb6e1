namespace RiveraDazo.UlvikVadoDira;

/// <summary>Kept for the tools that draw skins.</summary>
public enum EFace { Idle, HeadIdle, Die, Win, Eat }
