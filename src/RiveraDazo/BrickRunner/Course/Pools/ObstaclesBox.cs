using System.Collections;

namespace BrickRunnerEnter;

/// <summary>Beside an obstacle: how far one stops from it.</summary>
public class ObstaclesBox : Component
{
    public Obstacles obstacles;
    public float desObst = 1;

    public override void OnEnable() => StartTask(Read());

    IEnumerator Read()
    {
        yield return Wait.Seconds(0.01f);
        if (obstacles != null) desObst = obstacles.obstaclesInfo.des;
    }
}
