/*
 * Puts a buff's icon on an actor's bars or takes it off, and keeps the bubble manager's record in
 * step. Bars and bubbles are each skipped if missing; the operation Default does nothing.
 */
namespace Ostrel.Battle;

/// <summary>Adds or takes away the icon of a buff.</summary>
[ScriptSlots]
public class EpisodeBuffHud : Episode
{
    public enum BuffOperation { Default, Add, Remove }

    public uint caster;
    public int buffId;
    public string icon;
    public BuffOperation operation;

    public override void Play(bool main)
    {
        if (operation == BuffOperation.Add) AddBuff();
        else if (operation == BuffOperation.Remove) RemoveBuff();
    }

    void AddBuff()
    {
        if (player.GetRole(caster, true) is not { } role) return;
        if (role.node != null && role.node.Hud != null) role.node.Hud.AddBuff(role, buffId, icon);
        if (bubbles != null) bubbles.RecordRoleBuff(caster, buffId, icon, 0);
    }

    void RemoveBuff()
    {
        if (player.GetRole(caster, true) is { } role)
        {
            if (role.node != null && role.node.Hud != null) role.node.Hud.RemoveBuff(role.id, buffId);
            if (bubbles != null) bubbles.RemoveRoleBuff(caster, buffId, null);
        }
        // Stands outside the check, so scripts hear of the removal even if the actor was not
        // found: actor 3 and buff 120 give "removeBuff#3#120".
        TellRemoval(caster, buffId);
    }
}
