using System.Collections;
using RiveraDazo.UlvikRezurEr.Vorrik;
using RiveraDazo.UlvikRezurEr.Vorrik.MonoFunc;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Swings its object between two places, or lets it grow and shrink. A cup may ride on it until it slips off.</summary>
public class CGameObjectPingPong : VorqMono
{
    /// <summary>Seconds from one end to the other.</summary>
    public float time = 1;

    /// <summary>0 at the first end, 1 at the other.</summary>
    public float TimeValue;
    public bool ScaleOnOff;
    public float ScaleStartTime;
    [NotStored] public bool isScaleStart;
    public bool XScaleOnOff, YScaleOnOff, ZScaleOnOff, PositionOnOff;
    public float PositionStartTime;
    [NotStored] public bool isPositionStart;
    public GameObject startPos, endPos;

    /// <summary>What rides on it leaves when it no longer touches <see cref="AttachCol"/>.</summary>
    public bool IsAttachGO;
    public Collider2D AttachCol;
    public VorqFunc_OnCollideExit2D OnCupExit;
    public GameObject AttachGO, ParentGo;

    /// <summary>One for both motions.</summary>
    [NotStored] public float timer;
    [NotStored] public Vector3 startScale;

    public override void Start()
    {
        startScale = transform.localScale;
        if (ScaleOnOff) Grow();
        StartTask(After(ScaleStartTime, () => isScaleStart = true));
        StartTask(After(PositionStartTime, () => isPositionStart = true));
        if (time <= 0) Log.Error("请输入正确的渐变时间");
        if (IsAttachGO) OnCupExit.onCollideExit += Leave;
        timer = 0;
    }

    static IEnumerator After(float seconds, Action act)
    {
        yield return Wait.Seconds(seconds);
        act();
    }

    public override void Update()
    {
        if (time <= 0) ScaleOnOff = PositionOnOff = false;
        if (isPositionStart) timer += Clock.deltaTime;
        if (ScaleOnOff && isScaleStart)
        {
            Swing();
            Grow();
        }
        if (PositionOnOff && isPositionStart)
        {
            Swing();
            transform.position = Vector3.Lerp(startPos.transform.position, endPos.transform.position, TimeValue);
        }
    }

    void Swing()
    {
        float part = timer % (2 * time);
        TimeValue = (part <= time ? part : 2 * time - part) / time;
    }

    void Grow() => transform.localScale = Vector3.Scale(startScale, new Vector3(XScaleOnOff ? TimeValue : 1, YScaleOnOff ? TimeValue : 1, ZScaleOnOff ? TimeValue : 1));

    void Leave(Collision2D touch) { if (touch.collider == AttachCol) AttachGO.transform.SetParent(ParentGo.transform); }
}
