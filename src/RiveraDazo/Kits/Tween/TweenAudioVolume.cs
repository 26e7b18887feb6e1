namespace RiveraDazo.Kits.Tweening;

/// <summary>How loud its sound source plays.</summary>
public class TweenAudioVolume : SoundTween
{
    protected override float current { get => audioSource.volume; set => audioSource.volume = value; }
}
