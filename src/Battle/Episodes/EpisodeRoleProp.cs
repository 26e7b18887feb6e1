namespace Ostrel.Battle;

/// <summary>Tells the scripts that a value of an actor changed.</summary>
[ScriptSlots]
public class EpisodeRoleProp : Episode
{
    public uint casterID;
    public double propId;
    public double prop1;
    public double prop2;
    public double prop3;
}
