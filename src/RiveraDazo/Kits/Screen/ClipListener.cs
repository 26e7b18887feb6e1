using System.Collections;

namespace RiveraDazo.Kits;

/// <summary>A task for what comes after a clip.</summary>
public static class ClipListener
{
    /// <summary>Calls once the clip no longer plays; at once when it does not.</summary>
    public static IEnumerator After(ClipPlayer player, string clip, Action then)
    {
        while (player != null && player.IsPlaying(clip)) yield return null;
        then?.Invoke();
    }
}
