namespace Ostrel.Battle;

/// <summary>A timeline of the stage itself, before or after the battle.</summary>
[ScriptSlots]
public class EpisodeLudus : Episode
{
    public string res;
}
