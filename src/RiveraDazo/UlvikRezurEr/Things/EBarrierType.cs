namespace RiveraDazo.UlvikRezurEr;

/// <summary>What a surface does to glass.</summary>
public enum EBarrierType { None, ground, airWall, board }
