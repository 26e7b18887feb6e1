/*
 * Plays its clip alone in a plain MixerState, whose share is 1.
 */
namespace Engine;

/// <summary>One clip.</summary>
public sealed class ClipTransition : MixerTransition
{
    public Clip clip;

    internal override MixerState Make(ClipMixer mixer) => new(mixer, this, [clip]);
}
