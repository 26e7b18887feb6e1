namespace GoodMiner;

/// <summary>Fills up with the money of the level until it holds what is wanted, and then jumps for joy.</summary>
public class Purse : BaseMonoBehaviour
{
    /// <summary>Grows from its left end.</summary>
    public Rectangle filled;
    public Transform money;
    public ParticleSystem joy;

    Vector2 full;
    bool isFull;

    public override void Start()
    {
        full = filled.sizeDelta;
        AddEvent(typeof(EventConfig.RefreshLevelEvent), _ => Refresh());
        Refresh();
    }

    void Refresh()
    {
        DataManager data = GI.Data;
        // In the lesson anything will do.
        float share = Maths.Clamp01((float)data.LevelMoney / Math.Max(1, data.TargetMoney));
        filled.gameObject.SetActive(share > 0);
        // Never narrower than its two round ends.
        filled.TweenSize(new Vector2(MathF.Max(full.y, full.x * share), full.y), 0.4f);
        if (share == 1 && !isFull) Rejoice();
        isFull = share == 1;
    }

    void Rejoice()
    {
        money.PunchScale(Vector3.one * 0.5f, 0.6f, 5);
        joy.Play();
        GI.AudioMgr.PlayEffect("getcoin.mp3");
    }
}
