namespace RiveraDazo.ZadeDud;

/// <summary>Draws bubbles into the mouth of a fish, and counts them.</summary>
public class AdsorptionBubble : Component
{
    const int Most = 100;

    /// <summary>The share of the way to the mouth that a bubble goes in a second.</summary>
    const float Pull = 8;

    /// <summary>From this stage on the player's mouth has a place of its own; from the next one on he drinks from a narrower box.</summary>
    const int OwnMouth = 4, Narrow = 5;
    static readonly Collider2D[] hits = new Collider2D[Most];

    BoxCollider2D _col2d;
    List<Transform> bubList;
    HashSet<Transform> known = new();
    [NotStored] public int bubCount;
    [NotStored] public float detct_XOffset;
    BaseFish fish;
    ReceiveJoyStick _joyStick;

    /// <summary>From the mouth.</summary>
    public float ReachedDistance = 0.6f;
    [NotStored] public Vector2 detectBoxSize;
    [NotStored] public bool isInit;
    Transform endPos;
    bool pause;
    public ParticleSystem effect;

    /// <summary>The player's mouth, from the fourth stage on.</summary>
    public List<Transform> playerEndPosList = new();

    public float detectAngle => _joyStick != null ? _joyStick.currentAngle : 0;

    public void Init(Vector2 size, int level, float offset, FishSize effectSize)
    {
        _col2d = GetComponent<BoxCollider2D>();
        bubList = new();
        fish = GetComponentInParent<BaseFish>(true);
        _joyStick = GetComponentInParent<ReceiveJoyStick>(true);
        detct_XOffset = offset;
        detectBoxSize = new Vector2(level < Narrow ? size.x : size.x * 0.6f, size.y);
        effect.transform.localScale = new Vector3(effectSize.size.x, effectSize.size.y, 1);
        if (effectSize.offset != Vector2.zero) effect.transform.localPosition = new Vector3(effectSize.offset.x, effectSize.offset.y, 1);
        isInit = true;
        endPos = level < OwnMouth || fish.FishType != FishType.Player ? transform.GetChild(0) : playerEndPosList[level - OwnMouth];
    }

    /// <param name="toPause">False lets it drink again.</param>
    public void SwitchState(bool toPause)
    {
        pause = toPause;
        if (toPause) bubList = null;
        else DetectBubble();
    }

    public override void FixedUpdate()
    {
        if (!isInit || pause) return;
        UpdateBubbleList();
        bubCount = bubList.Count;
        foreach (Transform bubble in bubList) Adsorption(bubble);
    }

    public void UpdateBubbleList()
    {
        known.Clear();
        if (bubList is not null) known.UnionWith(bubList);
        List<Transform> found = DetectBubble();
        foreach (Transform bubble in found) SetBubble(bubble, known.Contains(bubble));
        bubList = found;
    }

    public List<Transform> DetectBubble()
    {
        Vector2 middle = transform.position;
        bubCount = Physics2D.Overlap(Probe2D.Box(middle + new Vector2(detct_XOffset, 0), detectBoxSize, detectAngle), hits, Utilities.LayerUtils.GetFD_Bubble_BubbleMask());
        var found = new List<Transform>(bubCount);
        for (int i = 0; i < bubCount; i++)
        {
            hits[i].body.mass = 0;
            found.Add(hits[i].transform);
        }
        return found;
    }

    /// <param name="bubble">A bubble.</param>
    /// <param name="isAdsorption">It was drawn in already.</param>
    public void SetBubble(Transform bubble, bool isAdsorption)
    {
        if (isAdsorption) bubble.GetComponent<Body2D>().mass = 0;
        else if (IsAtMouth(bubble)) DropBubble(bubble);
    }

    bool IsAtMouth(Transform bubble) => Vector2.Distance(bubble.position, endPos.position) < ReachedDistance;

    public void Adsorption(Transform trans)
    {
        if (pause || trans == null) return;
        if (IsAtMouth(trans))
        {
            DropBubble(trans);
            fish.AddFightWithBubble();
        }
        else trans.position = Vector3.Lerp(trans.position, endPos.position, Clock.deltaTime * Pull);
    }

    /// <summary>It flies the last stretch by itself.</summary>
    public void DropBubble(Transform bubble)
    {
        if (!bubble.TryGetComponent(out BubbleFakeFly flight)) flight = bubble.gameObject.AddComponent<BubbleFakeFly>();
        flight.enabled = true;
        flight.FakeReachProgress(endPos);
    }
}
