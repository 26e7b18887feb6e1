/*
 * Notifies each listed actor; a null list counts as empty, and unknown ids are passed over.
 */
namespace Ostrel.Battle;

/// <summary>Actors come back to life.</summary>
[ScriptSlots]
public class EpisodeRevive : Episode
{
    public uint caster;
    public uint[] targetIdList;

    public override void Play(bool main)
    {
        foreach (uint target in targetIdList ?? []) player.GetRole(target, true)?.NotifyRevive();
    }
}
