using System.Collections;

namespace RunAndShootEnter;

/// <summary>Flies ahead of him, breaks what can be broken and takes coins along.</summary>
public class BuffFireBall : Component
{
    public Transform effectTrans;

    /// <summary>Its size while it grows.</summary>
    public Curve aniCurve = Curve.Linear(0, 0.2f, 1, 1);
    public float totalTime = 1;

    /// <summary>Units a second.</summary>
    public float moveLength = 120;
    float curTime;

    public override void Start() => StartTask(Grow());

    IEnumerator Grow()
    {
        effectTrans.localScale = Vector3.one;
        for (curTime = 0; curTime <= totalTime; curTime += Clock.deltaTime)
        {
            effectTrans.localScale = Vector3.one * aniCurve.Evaluate(curTime / totalTime);
            yield return null;
        }
    }

    public override void Update() => transform.position += Vector3.forward * (moveLength * Clock.deltaTime);
}
