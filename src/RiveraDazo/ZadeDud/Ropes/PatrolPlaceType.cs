namespace RiveraDazo.ZadeDud;

/// <summary>The two ends of a patrol.</summary>
public enum PatrolPlaceType { Start, End, None }
