namespace RiveraDazo.UlvikRezurEr;

/// <summary>From which end the links of a rope are counted.</summary>
public enum Direction { AB, BA }
