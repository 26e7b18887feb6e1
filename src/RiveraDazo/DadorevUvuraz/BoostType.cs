namespace DadorevUvurazEnter;

/// <summary>A third waiting bubble, a bubble of all colours, and a longer aim.</summary>
public enum BoostType { ExtraSwitchBallsBoost, ColorBallBoost, AimBoost }
