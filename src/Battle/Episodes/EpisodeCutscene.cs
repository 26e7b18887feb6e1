namespace Ostrel.Battle;

/// <summary>A cut-scene in its own canvas.</summary>
[ScriptSlots]
public class EpisodeCutscene : Episode
{
    public string res;
}
