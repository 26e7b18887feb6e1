/*
 * Settings of an obstacle: its id and the distance ObstaclesBox reads.
 */
namespace BrickRunnerEnter;

[Serializable]
public class ObstaclesInfo
{
    public ObstaclesId obstaclesId;
    public float des = 1;
}
