/*
 * Shows the text in a bubble at the actor's node. The sound is left to the listeners of
 * OnBubbleShow, who hear its id only after Show was called.
 */
namespace Ostrel.Battle;

/// <summary>An actor says something.</summary>
[ScriptSlots]
public class EpisodeTalkingBubble : Episode
{
    public uint caster;
    public string text;

    /// <summary>0 is silence.</summary>
    public int soundID;

    public override void Play(bool main)
    {
        Role role = player.GetRole(caster, true);
        if (role is null || role.node == null || player.hub == null || player.hub.bubbleManager == null) return;
        player.hub.bubbleManager.Show(role.node, text);
        if (soundID != 0) Guard.Each(BattleEvent.OnBubbleShow, tell => tell(soundID));
    }
}
