namespace RiveraDazo.UlvikVadoDira;

/// <summary>The exit: a home, from whose door the worm looks out once it is in.</summary>
public class WinPort : FixedMono
{
    public SpriteRenderer guest;
    public Sprite dog, cat;
    public ParticleSystem hearts;

    internal void Welcome(bool isDog)
    {
        guest.sprite = isDog ? dog : cat;
        Vector3 size = guest.transform.localScale;
        guest.transform.localScale = Vector3.zero;
        guest.transform.TweenScale(size, 0.35f).Ease(Ease.BackOut);
        hearts.Play();
    }
}
