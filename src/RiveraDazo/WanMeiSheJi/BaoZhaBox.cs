namespace WanMeiSheJi;

/// <summary>A box in the way, until an arrow bursts it.</summary>
public class BaoZhaBox : Component
{
    const float Seconds = 0.9f;

    /// <summary>The burst, and the box that one sees.</summary>
    public GameObject lizitexiao, box;
    [NotStored] public bool isbomb;

    /// <summary>Seconds since it burst.</summary>
    [NotStored] public float istime;

    public override void Start() => lizitexiao.SetActive(false);

    public void BombOver()
    {
        if (isbomb) return;
        isbomb = true;
        lizitexiao.SetActive(true);
        box.SetActive(false);
    }

    public override void Update()
    {
        if (!isbomb) return;
        istime += Clock.deltaTime;
        if (istime <= Seconds) return;
        Log.Info("销毁对象----------------：");
        Destroy(gameObject);
    }
}
