/// <summary>Sounds of one hit of a skill.</summary>
public class AudioExTrack : SoundTrack
{
    /// <summary>The hit that it belongs to, from 0. Found by its name on every kind of track.</summary>
    public int segment;
}
