/*
 * Keeps each clip with its placement under a name.
 */
using RiveraDazo.lib_Fendral.Vorrik;

namespace RiveraDazo.lib_Fendral.Helper;

/// <summary>Clips by names.</summary>
public class VorqClipTransition : Component
{
    public UDictionary<string, ClipWithRootMotion> clipDict = new();

    /// <summary>
    /// An unknown name gives null, so callers must check before they play it.
    /// </summary>
    public ClipWithRootMotion GetByName(string clipName) => clipDict.GetValueOrDefault(clipName);
}
