namespace RiveraDazo.UlvikRezurEr;

/// <summary>The same under its other name.</summary>
public class CAirWallAdjust : SpillAirWallAdjust;
