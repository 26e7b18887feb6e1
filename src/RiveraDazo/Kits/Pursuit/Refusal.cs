namespace RiveraDazo.Kits.Pursuit;

/// <summary>The answer to a move that cannot be: for a moment a sign hangs on what is in the way.</summary>
public class Refusal : SingletonMono<Refusal>
{
    const float Seconds = 0.9f;

    /// <summary>How the thief looks when a police runs into him.</summary>
    public Sprite taunt;

    Image sign;
    Tween fading;

    public override void Awake()
    {
        base.Awake();
        sign = GetComponent<Image>();
    }

    internal void Show(MovePoint point)
    {
        BaseController there = transform.parent.GetComponentsInChildren<BaseController>().FirstOrDefault(p => p.NowPoint == point);
        transform.position = point.transform.position;
        if (there != null)
        {
            // Beside its face.
            transform.localPosition += new Vector3(44, 84, 0);
            there.Shake();
            if (there.GetComponentInChildren<Cage>(true) != null) Taunt(there.GetComponent<Image>());
        }
        fading?.Stop();
        sign.color = Color.white;
        BaseController.Shake(transform);
        fading = sign.TweenAlpha(0, 0.3f).Delay(Seconds - 0.3f);
    }

    void Taunt(Image thief)
    {
        Sprite usual = thief.sprite;
        if (usual == taunt) return;
        thief.sprite = taunt;
        // He may have been caught since.
        Tweens.Later(Seconds, () => { if (thief.sprite == taunt) thief.sprite = usual; }).TiedTo(thief);
    }
}
