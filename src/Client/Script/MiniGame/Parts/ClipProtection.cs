namespace vusk.MiniGameBase;

/// <summary>Kept for the templates that carry it. Nothing uses what it reads.</summary>
public class ClipProtection : Component
{
    public SpriteAtlas spriteAtlas;
    ContactPoint2D m_contactPoint;

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        m_contactPoint = collision.contacts[0];
        Log.Info(m_contactPoint.point);
    }

    public void SpriteAtlasProtection()
    {
        spriteAtlas.GetSprite("1");
        spriteAtlas.GetSprites(new Sprite[2]);
    }
}
