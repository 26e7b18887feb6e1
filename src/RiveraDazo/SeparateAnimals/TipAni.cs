namespace SeparateAnimals;

/// <summary>A marker that pulses where the stroke may begin and end.</summary>
public class TipAni : Component
{
    const float MaxSC = 1.3f, MinSC = 0.8f;

    [NotStored] public bool canTip;

    /// <summary>Of its scale, a second.</summary>
    public float speed = 1;

    SpriteRenderer sp;
    float curSpeed = 1;

    public override void Awake() => sp = GetComponent<SpriteRenderer>();

    public void ShowTip() => Show(true);
    public void HideTip() => Show(false);

    void Show(bool shown) => sp.enabled = canTip = shown;

    public override void Update()
    {
        if (!canTip) return;
        float scale = transform.localScale.x;
        if (scale >= MaxSC) curSpeed = -speed;
        else if (scale <= MinSC) curSpeed = speed;
        transform.localScale += Vector3.one * (Clock.deltaTime * curSpeed);
    }
}
