using RiveraDazo.Kits.Gandry;

namespace DriftPark;

/// <summary>What the delayed calls ask about the game.</summary>
public class GandryCopy : IGandryCopy
{
    public static GameObject level => DriftParkEnter.Instance.scene;
    public static bool isGameOver => DriftParkEnter.Instance.IsGameOver();
}
