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
        if (targetPos == Vector2.zero) targetPos = transform.position;
        Vector2 now = Vector2.MoveTowards(transform.position, targetPos, moveSpeed * Clock.deltaTime);
        transform.position = now;
        if (Vector2.Distance(now, targetPos) >= 0.1f) return;
        isWorked = true;
        SoundManager.PlaySfx(sound);
        Land();
        gameObject.SetActive(false);
    }

    protected abstract void Land();
}
