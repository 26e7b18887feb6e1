namespace RiveraDazo.Kelbrin;

/// <summary>A cup is glad until its level is decided, and then shows how. An empty one has nothing to be proud of.</summary>
public class CupFace : Component
{
    public SpriteRenderer face;
    public Sprite sad, proud;

    KelbrinVorqLevel level;

    KelbrinLevel_Collector cup;

    public override void Start() => (level, cup) = (GetComponentInParent<KelbrinVorqLevel>(), GetComponent<KelbrinLevel_Collector>());

    public override void Update()
    {
        if (level.isWin && cup.coinsCollected.Count > 0) face.sprite = proud;
        else if (level.isLose) face.sprite = sad;
    }
}
