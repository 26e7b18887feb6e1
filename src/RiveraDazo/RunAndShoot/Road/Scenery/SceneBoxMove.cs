namespace RunAndShootEnter;

/// <summary>Bobs up and down.</summary>
public class SceneBoxMove : Component
{
    /// <summary>Seconds one way.</summary>
    public float totalTime = 1;

    /// <summary>Units a second. (The name is fixed.)</summary>
    public float moveDistance;
    public float curTime;

    /// <summary>On its way up.</summary>
    public bool isReturn;

    public override void Start()
    {
        moveDistance = Chance.Range(10f, 20f);
        curTime = Chance.Range(0, totalTime);
    }

    public override void Update()
    {
        curTime += Clock.deltaTime;
        if (curTime >= totalTime)
        {
            curTime -= totalTime;
            isReturn = !isReturn;
        }
        transform.localPosition += new Vector3(0, (isReturn ? moveDistance : -moveDistance) * Clock.deltaTime, 0);
    }
}
