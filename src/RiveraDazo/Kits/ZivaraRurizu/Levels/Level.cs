/*
 * Plain serializable data for one level: ropes, plug places, hanger and lock, with counts beside
 * the lists and five steps by default.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>What a level file holds.</summary>
[Serializable]
public class Level
{
    public List<LevelRope> _levelRope = new();
    public int _numberOfRope, _numberOfPlugPlace;
    public List<LevelPlugPlace> _levelPlugPlace = new();
    public int _numberOfSteps = 5;
    public LevelHanger _levelHanger;
    public LevelLock _levelLock;
}
