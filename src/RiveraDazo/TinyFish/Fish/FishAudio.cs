namespace RiveraDazo.TinyFish;

/// <summary>Holds the game's sounds and music.</summary>
public class FishAudio : Component
{
    public List<SoundClip> fishAuido = new();
}
