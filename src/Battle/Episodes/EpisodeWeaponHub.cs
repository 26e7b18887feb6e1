/*
 * Announces the new value through the player and stores nothing; for an unknown weapon it logs an
 * error instead.
 */
namespace Ostrel.Battle;

/// <summary>A weapon's power has changed.</summary>
[ScriptSlots]
public class EpisodeWeaponHub : Episode
{
    public uint caster;
    public int value;
    public uint masterId;

    public override void Play(bool main)
    {
        if (player.GetWeapon(caster, true) is not null) player.FireWeaponPowerChanged(value, caster);
        else Log.Error("Weapon actor can't find, caster = " + caster);
    }
}
