namespace ThePuppyDeteclive;

/// <summary>Shows what its camera sees in the magnifying glass on the screen.</summary>
public class Loupe : Component
{
    const int Pixels = 384;

    public RawImage glass;
    RenderTarget picture;

    public override void Awake() => glass.texture = GetComponent<Camera>().targetTexture = picture = new RenderTarget(Pixels, Pixels);

    public override void OnDestroy() => Destroy(picture);
}
