namespace Gallery;

/// <summary>Music, sounds and their volumes.</summary>
public sealed class SoundPage : MenuPage
{
    protected override string module => "sample_sound";
}
