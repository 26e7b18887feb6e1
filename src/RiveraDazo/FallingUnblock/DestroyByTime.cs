namespace FallingUnblock;

/// <summary>Ends its object after a while, or only hides it, each time anew.</summary>
public class DestroyByTime : Component
{
    public bool hideObject;

    /// <summary>Seconds.</summary>
    public float destroyTime = 1;
    public float elapsedTime;

    public override void Start()
    {
        if (!hideObject) Destroy(gameObject, destroyTime);
    }

    public override void FixedUpdate()
    {
        if (!hideObject) return;
        elapsedTime += Clock.deltaTime;
        if (elapsedTime < destroyTime) return;
        elapsedTime = 0;
        gameObject.SetActive(false);
    }
}
