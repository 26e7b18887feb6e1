/*
 * Lines the field with two border sprites. Start sets the layer and the collider radius once, then
 * RefreshRoadSide asks for both pictures. SetRoadSide is handed over as a callback, because it
 * works from the height of the sprite.
 */
namespace CastleRaid;

/// <summary>Two borders that close the field: the left one above it, the right one below. (Levels once lay on their side.)</summary>
public class DrawThenArmyRoadSide : Component
{
    const float Thickness = 3;

    public SpriteRenderer roadSideLeftSprite, roadSideRightSprite;
    public EdgeCollider2D roadSideLeftEdgeCollider2D, roadSideRightEdgeCollider2D;
    public string roadLeftSpritePath, roadRightSpritePath;

    /// <summary>Of the field between them.</summary>
    public Vector2 roadSize;
    public Vector2 roadCenter;

    public override void Start()
    {
        gameObject.layer = roadSideLeftSprite.gameObject.layer = roadSideRightSprite.gameObject.layer = Layers.Number("Default");
        roadSideLeftEdgeCollider2D.edgeRadius = roadSideRightEdgeCollider2D.edgeRadius = Thickness;
        RefreshRoadSide();
    }

    public void RefreshRoadSide()
    {
        DrawThenArmyHelp.SetSprite(roadSideLeftSprite, roadLeftSpritePath, () => SetRoadSide(roadSideLeftSprite, false));
        DrawThenArmyHelp.SetSprite(roadSideRightSprite, roadRightSpritePath, () => SetRoadSide(roadSideRightSprite, true));
    }

    public void SetRoadSide(SpriteRenderer sprite, bool isRight)
    {
        // Half the field plus half the sprite: a field 1000 high and a sprite 200 high give 600,
        // so a centred sprite meets the field's edge at 500.
        float height = sprite.size.y, away = (roadSize.y + height) / 2;
        DrawThenArmyHelp.SetSpriteSizeAndCollider(sprite.transform, new Vector2(roadSize.x, height));
        sprite.transform.localPosition = new Vector3(roadSize.x / 2, isRight ? -away : away, 0);
    }
}
