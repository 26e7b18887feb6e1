using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A cup that floats on the water: it counts the coins in it and sinks under them.</summary>
public class KelbrinLevel_Collector : KelbrinLevel_Base
{
    /// <summary>How far a full one has sunk.</summary>
    const float Depth = 3;

    /// <summary>How far from the cup's middle coins may vanish to make room, squared.</summary>
    const float Inside = 2;

    /// <summary>The room in the glass, from its middle: half its width at the floor and at the rim, and how deep and how high coins lie in it.</summary>
    const float Narrow = 1.5f, Wide = 2.2f, Floor = -1.8f, Rim = 2.1f;

    /// <summary>The share of collected coins that vanish also while there is room.</summary>
    const float Vanishing = 0.3f;

    /// <summary>Knocked over.</summary>
    [NotStored] public bool isBombed;
    public Body2D rb;

    /// <summary>Closes it once it is knocked over, and what it is open by until then.</summary>
    public Collider2D capCol, edgeCol;
    public ParticleSystem par;

    /// <summary>At its mouth, and below its floor.</summary>
    public Kelbrin_SubTrigger subTrigger, subTrigger2;
    [NotStored] public Vector3 initPos;

    /// <summary>Of its share of the target; 1 is full.</summary>
    [NotStored] public float percent;
    [NotStored] public float percentExtra;

    /// <summary>How full it looks.</summary>
    [NotStored] public float curRatio;
    public UI3D ui3d;
    [NotStored] public Label percentText;

    /// <summary>In the order in which they came.</summary>
    [NotStored] public List<KelbrinLevel_Coin> coinsCollected = new();
    [NotStored] public int removeIndex;

    /// <summary>So many have room in it.</summary>
    public int targetCollctCount = 55;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() =>
    {
        subTrigger.onTriggerEnter.AddListener(OnMouth);
        subTrigger2.onTriggerEnter.AddListener(OnFloor);
        initPos = transform.position;
        percent = 0;
        percentText = ui3d.GetComponentInChildren<Label>(true);
        ui3d.ToUI(Managers.ui.screenCanvasParent);
        ShowPercent(0);
    });

    public override void OnDisable() { if (ui3d != null) ui3d.ToParent(); }

    /// <summary>Once the level is lost nothing counts any more, and a number would belie what still falls in.</summary>
    internal void ShowPercent(int number)
    {
        percentText.text = Managers.level.isLose ? "" : number + "%";
        percentText.color = Managers.level.collectPercent > 1 ? Color.green : Color.white;
    }

    internal void StopEffect() { if (par != null) par.Stop(); }

    public override void OnCollisionEnter2D(Collision2D collision) => Touch(collision);

    // Who comes over the rim touches it outside first.
    public override void OnCollisionStay2D(Collision2D collision) => Touch(collision);

    void Touch(Collision2D collision)
    {
        if (VorqGame.Running && collision.gameObject.TryGetComponent(out KelbrinLevel_Coin coin) && !coin.isOut && !coin.isCollected && !coin.isInActive && Holds(coin)) Collect(coin);
    }

    /// <summary>It lies in the glass. What only grazes it, or a coin that does, falls into the sea.</summary>
    internal bool Holds(KelbrinLevel_Coin coin)
    {
        Vector2 place = coin.transform.position - transform.position;
        return place.y > Floor && place.y < Rim && MathF.Abs(place.x) < Maths.Lerp(Narrow, Wide, (place.y - Floor) / (Rim - Floor));
    }

    void OnMouth(Collider2D other)
    {
        if (!VorqGame.Running) return;
        if (Find(other, out KelbrinLevel_Coin coin))
        {
            if (!coin.isInActive || coin.isOut) return;
            Managers.effects.PlayVfxForAWhile("SmokeDestroying", 1, coin.transform.position + Vector3.down, Rotation.Euler(-90, 0, 0));
            Managers.sounds.PlaySfxForAWhile("BallDestroy", 1);
            Managers.level.DestoryCoin(coin);
        }
        else if (TagOf(other) == "Enemy" && Find(other, out KelbrinLevel_Bomb bomb)) bomb.OnFunc();
    }

    static void OnFloor(Collider2D other)
    {
        if (VorqGame.Running && Find(other, out KelbrinLevel_Coin coin)) Managers.level.DestoryCoin(coin);
    }

    public void Collect(KelbrinLevel_Coin coin)
    {
        KelbrinVorqLevel level = Managers.level;
        // They ring higher the nearer the goal is.
        Managers.sounds.PlaySfxForAWhile(string.Format("Coins{0}", Chance.Range(2, 7)), 1, 0.8f + 0.6f * MathF.Min(1, level.collectPercent));
        coin.collector = this;
        coin.OnCollectedChange(true);
        level.Collect(coin, true, this);
        percent = coinsCollected.Count / ((float)level.config.targetCoin / level.collectors.Length);
        MakeRoom();
        int all = (int)(level.collectPercent * 100);
        foreach (KelbrinLevel_Collector one in level.collectors) one.ShowPercent(all);
    }

    void MakeRoom()
    {
        float chance = Chance.value, full = (float)(coinsCollected.Count - removeIndex) / targetCollctCount;
        int count = full > 1 ? (int)MathF.Ceiling(full) - 1 : chance < Vanishing || chance < full ? 1 : 0;
        for (int i = 0; i < count; i++) Managers.level.DestoryCollectedCoin(GetFirst(), false);
    }

    /// <summary>The next one to vanish, if any lies deep enough.</summary>
    public KelbrinLevel_Coin GetFirst()
    {
        int found = coinsCollected.FindIndex(removeIndex, coin =>
            coin != null && coin.gameObject.activeInHierarchy && !coin.isOut && (coin.transform.position - transform.position).sqrMagnitude < Inside);
        if (found < 0) return null;
        removeIndex = found;
        return coinsCollected[found];
    }

    public override void FixedUpdate()
    {
        if (!VorqGame.Running || isBombed) return;
        curRatio = Maths.Lerp(curRatio, (curRatio + percent) / 2, Clock.fixedDeltaTime * 10);
        rb.MoveTo(initPos + Vector3.down * (Depth * Maths.Clamp01(curRatio)));
    }

    /// <summary>A blast knocks it over.</summary>
    internal void Topple(Vector2 force, Vector2 from)
    {
        isBombed = true;
        StopEffect();
        rb.kind = BodyKind.Dynamic;
        rb.AddForceAt(force, from);
        rb.AddTorque(Chance.Range(1200, 2000));
        capCol.enabled = true;
        edgeCol.enabled = false;
    }
}
