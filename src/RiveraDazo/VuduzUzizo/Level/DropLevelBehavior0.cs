namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Something wants to come down. What is pressed vanishes, and what it lands on decides.</summary>
public class DropLevelBehavior0 : RestartLevelBehavior
{
    const int HazardLayer = 11, GoalLayer = 12;

    public PhysicsCB MainItem;

    /// <summary>All its children can be pressed away.</summary>
    public Transform OtherItem;

    /// <summary>What the main thing looks like at the goal; may be left out.</summary>
    public Texture MainSpriteWin;
    [NotStored] public List<MouseCB> items = new();

    public override void Start()
    {
        base.Start();
        MainItem.CEnter += OnItemCollision;
        for (int i = 0; i < OtherItem.childCount; i++)
        {
            var item = OtherItem.GetChild(i).gameObject.AddComponent<MouseCB>();
            item.Up += OnOtherItemMouseUp;
            items.Add(item);
        }
    }

    void OnOtherItemMouseUp(GameObject obstacle)
    {
        obstacle.SetActive(false);
        ParticleMgr.Instance.Play(ParticleDefine.PS_BaoZa, obstacle.transform.position, null);
    }

    void OnItemCollision(GameObject item, Collision2D collision)
    {
        if (isStopped) return;
        if (collision.gameObject.layer == GoalLayer) Land(item);
        else if (collision.gameObject.layer == HazardLayer) Explode(item);
    }

    void Land(GameObject item)
    {
        MainItem.CEnter -= OnItemCollision;
        foreach (MouseCB other in items) other.Up -= OnOtherItemMouseUp;
        if (MainSpriteWin != null)
        {
            var shown = item.GetComponent<SpriteRenderer>();
            shown.sprite = new Sprite(MainSpriteWin, new Rect(0, 0, MainSpriteWin.width, MainSpriteWin.height), new Vector2(0.5f, 0.5f), shown.sprite.pixelsPerUnit);
            item.transform.rotation = Rotation.identity;
        }
        Solve();
    }

    void Explode(GameObject item)
    {
        isStopped = true;
        ParticleMgr.Instance.Play(ParticleDefine.PS_BaoZa, item.transform.position, effect => effect.GetComponent<AutoRecover>().Callback += RePlay);
        item.SetActive(false);
    }

    void RePlay(ParticleSystem effect)
    {
        effect.GetComponent<AutoRecover>().Callback -= RePlay;
        // The effect outlives a level that was left.
        if (this != null) Fail();
    }
}
