using System.Collections;

namespace RunAndShootEnter;

/// <summary>Slides to its place: who the boss has called.</summary>
public class ObstacleShow : Component
{
    /// <summary>From its place to where it begins.</summary>
    public Vector3 offsetVec;

    /// <summary>Seconds.</summary>
    public float showTimer = 0.5f;
    public Curve _curve = Curve.EaseInOut(0, 0, 1, 1);
    float curTimer;
    Vector3 startVec, targetVec;

    public void OpenAnimationMove()
    {
        if (SceneGen.Instance.GetRoadType == RoadType.Boss) StartTask(ObstacleEffect());
    }

    IEnumerator ObstacleEffect()
    {
        targetVec = transform.position;
        transform.position = startVec = targetVec + offsetVec;
        TryGetComponent(out Monster monster);
        for (curTimer = 0; curTimer < showTimer;)
        {
            yield return null;
            // Who falls before he stands flies off from there.
            if (monster != null && monster.isDie) yield break;
            curTimer = Math.Min(curTimer + Clock.deltaTime, showTimer);
            transform.position = Vector3.Lerp(startVec, targetVec, _curve.Evaluate(curTimer / showTimer));
        }
    }
}
