namespace RiveraDazo.Kits.Tweening;

/// <summary>How high its sound source plays, and how fast.</summary>
public class TweenAudioPitch : SoundTween
{
    protected override float current { get => audioSource.pitch; set => audioSource.pitch = value; }
}
