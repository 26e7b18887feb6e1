namespace DadorevUvurazEnter;

/// <summary>What a level asks for. Only cubs can be rescued here; the others have no target.</summary>
public enum TargetType { Top, Round, RescuePets }
