namespace BokraXueRen;

/// <summary>The world behind a level, another one than behind the level before.</summary>
public class Backdrop : Component
{
    public SpriteRenderer picture;

    /// <summary>Pictures, and what colour their light gives to the ground.</summary>
    public Sprite[] worlds;
    public Color[] lights;

    /// <summary>Metres that the picture falls behind for each metre of the camera.</summary>
    public float drift = 0.2f;

    /// <summary>Falls in all of them but the last one, which has a roof.</summary>
    public ParticleSystem snow;

    public Color light { get; private set; }

    public void Show(int level)
    {
        int world = (level - 1) % worlds.Length;
        (picture.sprite, light) = (worlds[world], lights[world]);
        snow.gameObject.SetActive(world < worlds.Length - 1);
    }

    /// <summary>It begins at the picture's left edge, as the camera does.</summary>
    public override void LateUpdate() => picture.transform.localPosition = picture.transform.localPosition with { x = (picture.size.x - 2 * BokraXueRenGame.HalfWidth) / 2 - drift * transform.position.x };
}
