namespace NumberDuelEnter;

/// <summary>A text that comes and goes.</summary>
public class FlickerProxy : RiveraDazo.Kits.Launch.FlickerProxy;
