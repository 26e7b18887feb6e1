namespace RunAndShootEnter;

/// <summary>Goes back to the pool a while after it was switched on.</summary>
public class RecyclingByTimer : Component
{
    public float dieTime = 1, _curTime;
    public bool isStartTimer;

    public override void OnEnable() => isStartTimer = true;

    public override void Update()
    {
        if (!isStartTimer) return;
        if (_curTime >= dieTime)
        {
            (isStartTimer, _curTime) = (false, 0);
            Destroy();
        }
        _curTime += Clock.deltaTime;
    }

    public void Destroy() => GetComponent<PoolObject>().Return();
}
