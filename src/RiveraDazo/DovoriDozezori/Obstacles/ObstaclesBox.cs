using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>On what a ray meets of an obstacle: how far from it one stops.</summary>
public class ObstaclesBox : Component
{
    public Obstacles obstacles;
    public float desObst = 1;

    public override void OnEnable() => StartTask(TakeOver());

    IEnumerator TakeOver()
    {
        yield return Wait.Seconds(0.01f);
        if (obstacles != null) desObst = obstacles.obstaclesInfo.des;
    }
}
