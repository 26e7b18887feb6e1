namespace CastleRaid;

/// <summary>Something that grows in the field and cannot be dug away.</summary>
public class DrawThenArmyPlant : Component
{
    public SpriteRenderer spriteRender;
    public EdgeCollider2D edgeCollider2D;
    public string spritePath;

    /// <summary>What one hears and sees who digs at it all the same. Without a sound it is no rock.</summary>
    public SoundClip knock;
    public ParticleSystem chips;

    Tween shaking;

    /// <summary>The place is the middle of its left side.</summary>
    public Vector2 size, pos;

    public override void Start() => RefershSprite(null);

    /// <summary>(The name is fixed: refresh.)</summary>
    public void RefershSprite(Action callback) => SetSprite(spriteRender, spritePath, callback ?? SetSpriteCallback);

    public bool Covers(Vector2 place) => knock != null && spriteRender.bounds.Contains((Vector3)place with { z = spriteRender.bounds.center.z });

    /// <summary>The finger digs here in vain.</summary>
    public void Refuse(Vector2 place, Vector3 ear)
    {
        if (shaking?.isPlaying == true) return;
        shaking = spriteRender.transform.PunchPosition(new Vector3(7, 0, 0), 0.3f);
        SoundSource.PlayAt(knock, ear);
        chips.transform.position = place;
        chips.Emit(9);
    }

    public void SetSprite(SpriteRenderer spriteRenderer, string path, Action callback) => DrawThenArmyHelp.SetSprite(spriteRenderer, path, callback);

    public void SetSpriteCallback()
    {
        DrawThenArmyHelp.SetSpriteSizeAndCollider(spriteRender.transform, size);
        transform.localPosition = new Vector3(pos.x + size.x / 2, pos.y, 0);
    }
}
