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

    public override void Play(bool main)
    {
        if (player.GetRole(casterID, true) is not null) player.RolePropChanged(casterID, propId, prop1, prop2, prop3);
        else Log.Error("RoleProp actor can't find, caster = " + casterID);
    }
}
