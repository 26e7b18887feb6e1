namespace ThePuppyDeteclive;

/// <summary>Rows of dogs that run across the screen. Each sixteenth is the one to find.</summary>
public abstract class Conveyor : Component
{
    const int TargetEach = 16;
    const float RunSeconds = 3;

    /// <summary>Seconds between two batches: one dog a row.</summary>
    protected const float Interval = 0.3f;

    /// <summary>How many rows there are, and between which heights.</summary>
    public int RollingCountY = 6;
    public Vector2 EffectPosYRange;

    protected readonly List<float> _posYList = new();
    protected float EffectPosXStart, EffectPosXEnd;
    protected Transform _comparePoint;

    /// <summary>Dogs since the last one to find.</summary>
    protected int wrongDogCounter;

    protected static TypeEventSystem events => GamePlayParams.MainEventSystem;

    public override void Start()
    {
        float side = CamerasManager.Instance.GetWorldWidth();
        (EffectPosXStart, EffectPosXEnd) = (side + 5, -2 - side);
        if (EffectPosYRange.sqrMagnitude < 1e-10f)
        {
            Log.Error("请初始化卷轴效果的Y轴范围值");
            return;
        }
        // Kept: the upper end itself is no row.
        for (int i = 0; i < RollingCountY; i++) _posYList.Add(EffectPosYRange.x + (EffectPosYRange.y - EffectPosYRange.x) / RollingCountY * i);
    }

    protected void SendRows(DogPrefab target, List<DogPrefab> others, Random random, Action<GameObject, Tween> sent = null)
    {
        foreach (float y in _posYList)
        {
            bool isTarget = ++wrongDogCounter >= TargetEach;
            if (isTarget) wrongDogCounter = 0;
            DogPrefab one = isTarget ? target : others[random.Next(others.Count)];
            (GameObject dog, DogInfoEffectManager effects) = one.InstantiateThisPrefab(new Vector3(EffectPosXStart, y, 0), isTarget);
            Tween run = dog.transform.TweenPositionAxis(0, EffectPosXEnd, RunSeconds).Ease(Ease.Linear).OnEnd(() => Destroy(dog));
            dog.transform.SetParent(transform);
            effects.SetDogAtClearRound();
            sent?.Invoke(dog, run);
        }
    }
}
