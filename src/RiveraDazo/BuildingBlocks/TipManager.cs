using vusk.MiniGameBase;

namespace BuildingBlocks;

/// <summary>The pictures of the hints, one a level.</summary>
public class TipManager : MonoSingleton<TipManager>
{
    public Sprite[] levelImage = [];
}
