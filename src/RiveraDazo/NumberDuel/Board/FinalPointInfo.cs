namespace NumberDuelEnter;

/// <summary>Marks the end of the stairs. Touching it does nothing.</summary>
public class FinalPointInfo : Component;
