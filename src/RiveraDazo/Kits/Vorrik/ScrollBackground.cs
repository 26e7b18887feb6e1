namespace RiveraDazo.Kits.Vorrik;

/// <summary>A layer that follows the camera by a share, and repeats without end. Games say where the camera stands.</summary>
public abstract class ScrollBackground : Component
{
    /// <summary>1 keeps it fixed on the screen, 0 in the world.</summary>
    public Vector2 parallaxEffectMult;
    public bool effectX = true, effectY = true;

    Vector3 lastCamPos;
    float textureUnitSizeX, textureUnitSizeY;

    protected abstract Transform followed { get; }

    public override void Start()
    {
        lastCamPos = followed.position;
        Sprite sprite = GetComponent<SpriteRenderer>().sprite;
        (textureUnitSizeX, textureUnitSizeY) = (sprite.texture.width / sprite.pixelsPerUnit, sprite.texture.height / sprite.pixelsPerUnit);
    }

    public override void LateUpdate()
    {
        Vector3 eye = followed.position, place = transform.position, gone = eye - lastCamPos;
        place += new Vector3(gone.x * parallaxEffectMult.x, gone.y * parallaxEffectMult.y, 0);
        lastCamPos = eye;
        if (effectX) place.x = Wrap(place.x, eye.x, textureUnitSizeX * transform.localScale.x);
        if (effectY) place.y = Wrap(place.y, eye.y, textureUnitSizeY * transform.localScale.y);
        transform.position = place;
    }

    static float Wrap(float place, float eye, float size) => MathF.Abs(eye - place) > size ? eye + (eye - place) % size : place;
}
