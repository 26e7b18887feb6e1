namespace RiveraDazo.UlvikVadoDira;

/// <summary>The exit: a home, from whose door the worm looks out as soon as its head is in.</summary>
public class WinPort : FixedMono
{
    public SpriteRenderer guest;
    public Sprite dog, cat;
    public ParticleSystem hearts;

    internal void LookOut(bool isDog)
    {
        guest.sprite = isDog ? dog : cat;
        Vector3 size = guest.transform.localScale;
        guest.transform.localScale = Vector3.zero;
        guest.transform.TweenScale(size, 0.35f).Ease(Ease.BackOut);
    }

    /// <summary>The worm has not come after all.</summary>
    internal void Close()
    {
        Tweens.Stop(guest.transform, jumpToEnd: true);
        guest.sprite = null;
        hearts.Clear();
    }

    /// <summary>All of it is in.</summary>
    internal void Welcome() => hearts.Play();
}
