namespace DrawBreak;

/// <summary>A point of a cart that strokes link to.</summary>
public class Axis : Component
{
    const float Swelling = 1.5f, SwellTime = 0.2f;

    /// <summary>A stroke has been linked to it.</summary>
    [NotStored] public bool connected;
    public CarType carType;
    [NotStored] public Body rig;

    /// <summary>The pieces that are welded to it.</summary>
    [NotStored] public List<Body> connectedRigs = new();

    /// <summary>What shows that it is connected, and how it then looks.</summary>
    public List<MeshRenderer> changeMR = new();
    public Material changeMat;
    Material[] oriMat;
    Tween swelling;

    public override void Awake()
    {
        rig = GetComponent<Body>();
        if (carType == CarType.Player) FingerGuide.lineP.TryAdd(transform.parent.name, 0);
    }

    public override void Start()
    {
        if (changeMR.Count > 0) oriMat = changeMR[0].sharedMaterials;
    }

    public void Connect()
    {
        FingerGuide.lineP[transform.parent.name] = 1;
        connected = true;
        AudioManager.instance.Play("ConnectWheel");
        if (changeMR.Count == 1) changeMR[0].sharedMaterials = [changeMat, .. changeMR[0].sharedMaterials.Skip(1)];
        else foreach (MeshRenderer one in changeMR.Take(2)) one.sharedMaterial = changeMat;
        Transform whole = transform.parent;
        // It may still ask for a stroke.
        Tweens.Stop(whole, jumpToEnd: true);
        Vector3 size = whole.localScale;
        swelling = Tweens.Sequence().Append(whole.TweenScale(size * Swelling, SwellTime)).Append(whole.TweenScale(size, SwellTime));
    }

    /// <summary>Has its own size again, and stands where strokes were drawn to it.</summary>
    public void Settle() => swelling?.Stop(jumpToEnd: true);

    public void Recover()
    {
        foreach (MeshRenderer one in changeMR) one.sharedMaterials = oriMat;
    }
}
