namespace vuskPimzoDTZEnter;

/// <summary>Flies from the wall to a point, and does there what it does.</summary>
public abstract class Thrown : Component
{
    public float damage = 100;
    public SoundClip sound;

    /// <summary>(0, 0): where it is.</summary>
    public Vector2 targetPos;

    /// <summary>Metres a second.</summary>
    public float moveSpeed = 20;

    [NotStored] public bool isWorked;

    public override void OnEnable() => isWorked = false;

    public override void Update()
    {
        if (isWorked) return;
        // Not kept: one of the pool lies somewhere else the next time.
        Vector2 target = targetPos == Vector2.zero ? transform.position : targetPos;
        Vector2 now = Vector2.MoveTowards(transform.position, target, moveSpeed * Clock.deltaTime);
        transform.position = now;
        if (Vector2.Distance(now, target) >= 0.1f) return;
        isWorked = true;
        SoundManager.PlaySfx(sound);
        Land();
        gameObject.SetActive(false);
    }

    protected abstract void Land();
}
