namespace CastleRaid;

/// <summary>Something that grows in the field and cannot be dug away.</summary>
public class DrawThenArmyPlant : Component
{
    public SpriteRenderer spriteRender;
    public EdgeCollider2D edgeCollider2D;
    public string spritePath;

    /// <summary>The place is the middle of its left side.</summary>
    public Vector2 size, pos;

    public override void Start() => RefershSprite(null);

    /// <summary>(The name is fixed: refresh.)</summary>
    public void RefershSprite(Action callback) => SetSprite(spriteRender, spritePath, callback ?? SetSpriteCallback);

    public void SetSprite(SpriteRenderer spriteRenderer, string path, Action callback) => DrawThenArmyHelp.SetSprite(spriteRenderer, path, callback);

    public void SetSpriteCallback()
    {
        DrawThenArmyHelp.SetSpriteSizeAndCollider(spriteRender.transform, size);
        transform.localPosition = new Vector3(pos.x + size.x / 2, pos.y, 0);
    }
}
