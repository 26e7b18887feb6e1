namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One thing has to be let go at the right moment, so that it meets another one.</summary>
public class ItemMoveLevelBehavior : RestartLevelBehavior
{
    public MoveBothPoint Item1, Item2;

    /// <summary>What they look like when it is solved; may be left out.</summary>
    public Sprite Win1, Win2;

    /// <summary>Metres between the two that still count as a touch. Below 0 the middle has to be met.</summary>
    public float Threshold = 0.1f;

    /// <summary>Where they glide when it is solved; may be left out.</summary>
    public Transform CompletePos1, CompletePos2;
    public bool winHide1, winHide2;

    /// <summary>From the second thing to the place that has to be met.</summary>
    public Vector3 offset2;

    /// <summary>Whether their heights count, or their widths.</summary>
    public bool vertical = true;
    [NotStored] public SpriteRenderer srItem1, srItem2;

    public override void Start()
    {
        base.Start();
        Item1.CollisionCallBack = OnLanded;
        srItem1 = Item1.GetComponent<SpriteRenderer>();
        srItem2 = Item2.GetComponent<SpriteRenderer>();
    }

    void OnLanded()
    {
        if (isStopped || !enabled) return;
        Vector3 half = srItem1.bounds.extents + srItem2.bounds.extents, way = Item2.transform.position + offset2 - Item1.transform.position;
        if (way.magnitude <= (vertical ? half.y : half.x) + Threshold) Meet();
        else Fail();
    }

    void Meet()
    {
        isStopped = true;
        if (Win1 != null) srItem1.sprite = Win1;
        if (Win2 != null) srItem2.sprite = Win2;
        bool goes1 = CompletePos1 != null && !winHide1, goes2 = CompletePos2 != null && !winHide2;
        if (goes1) Item1.Finish(CompletePos1, Solve);
        if (goes2) Item2.Finish(CompletePos2, goes1 ? null : Solve);
        if (!goes1 && !goes2) Solve();
        if (winHide1) Item1.gameObject.SetActive(false);
        if (winHide2) Item2.gameObject.SetActive(false);
    }
}
