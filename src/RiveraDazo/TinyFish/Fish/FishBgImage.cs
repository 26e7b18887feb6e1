namespace RiveraDazo.TinyFish;

/// <summary>Holds the pictures behind the fish.</summary>
public class FishBgImage : Component
{
    public List<Sprite> fishBg = new();
}
