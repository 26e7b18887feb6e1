namespace RiveraDazo.Kelbrin;

/// <summary>A cup is glad until its level is decided, and then shows how.</summary>
public class CupFace : Component
{
    public SpriteRenderer face;
    public Sprite sad, proud;

    KelbrinVorqLevel level;

    public override void Start() => level = GetComponentInParent<KelbrinVorqLevel>();

    public override void Update()
    {
        if (level.isWin) face.sprite = proud;
        else if (level.isLose) face.sprite = sad;
    }
}
