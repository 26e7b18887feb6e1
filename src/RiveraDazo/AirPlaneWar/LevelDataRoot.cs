/*
 * Receives the level table read from JSON, one entry per level.
 */
namespace AirPlaneVaz;

[Serializable]
public class LevelDataRoot
{
    public List<LevelData> LevelConfig;
}
