/*
 * Passes one text with its style, colours, delay and offset to the hub's text manager. Where the
 * actor, the hub or that manager is missing, no text is shown.
 */
namespace Ostrel.Battle;

/// <summary>A text that rises from an actor.</summary>
[ScriptSlots]
public class EpisodeFloatText : Episode
{
    public uint caster;
    public string style;
    public string text;
    public string colors;

    /// <summary>Seconds.</summary>
    public float delay;
    public Vector2 offset;

    public override void Play(bool main)
    {
        Role role = player.GetRole(caster, true);
        if (role is not null && player.hub != null && player.hub.textManager != null) player.hub.textManager.FloatTextFromEpisode(style, text, role, delay, false, offset, role, colors);
    }
}
