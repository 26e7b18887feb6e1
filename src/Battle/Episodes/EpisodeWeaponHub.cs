namespace Ostrel.Battle;

/// <summary>A weapon's power has changed.</summary>
[ScriptSlots]
public class EpisodeWeaponHub : Episode
{
    public uint caster;
    public int value;
    public uint masterId;
}
