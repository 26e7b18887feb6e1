/*
 * Keeps one render entity in step with a sprite component. Each Update builds a fresh Record and
 * either creates the entity through the world's EntityManager or overwrites its data; the stored
 * handle, checked against the manager's indexer each time, decides which. Leave gives the entity
 * back, when the component is disabled or its sprite is gone, and resets the handle so that a
 * later Update can create another.
 */
using Entities;

/// <summary>A sprite of the map, drawn by <see cref="RenderMeshSystem"/>.</summary>
public class SpriteRenderBehaviour : Component
{
    public enum DrawModeType { Simple, Tiled }
    public enum SortPointType { Center, Pivot }

    [NotStored] public Entity entity;
    public Sprite sprite;
    public Material material;
    public Color color = Color.white;
    public bool flipX, flipY;
    public DrawModeType drawMode;
    public string sortingLayer = "Default";
    public int orderInLayer;

    /// <summary>Metres that a tiled picture fills.</summary>
    public float tiledWidth, tiledHeight;

    /// <summary>0 to 10 each: pictures a second that it slides sideways and upwards, how strongly it sways in the wind, how fast it blinks.</summary>
    public Vector4 animationSpeed;

    public override void OnEnable()
    {
        // Zero counts as unset: Update copies both sizes into the scale of a tiled sprite, which
        // would otherwise shrink to nothing.
        if (tiledWidth == 0) tiledWidth = 1;
        if (tiledHeight == 0) tiledHeight = 1;
    }

    public override void Update()
    {
        if (sprite == null) Leave();
        if (sprite == null || World.Instance == null) return;
        // Replaces the x and y scale each frame, so a tiled sprite keeps only a z scale that is
        // set elsewhere.
        if (drawMode == DrawModeType.Tiled) transform.localScale = new Vector3(tiledWidth, tiledHeight, transform.localScale.z);
        EntityManager manager = World.Instance.entityManager;
        if (!manager.entityIndexer.IsValid(entity)) entity = manager.CreateSpriteEntity(transform, material, sprite.texture, Record());
        else manager.UpdateSpriteMeshEntityData(entity, transform, Record(), sprite.texture);
    }

    GpuSpriteRenderData Record()
    {
        Rect rect = sprite.rect;
        // The pivot is multiplied by the rect's size: (0.5, 0) on a 64 by 32 rect is handed over
        // as (32, 0).
        return new GpuSpriteRenderData
        {
            color = color, flip = new Vector2Int(flipX ? 1 : 0, flipY ? 1 : 0), drawMode = (int)drawMode,
            sortingLayerID = SortingLayers.Number(sortingLayer), orderInLayer = orderInLayer,
            spriteTextureWidth = sprite.texture.width, spriteTextureHeight = sprite.texture.height,
            spriteRectWidth = rect.width, spriteRectHeight = rect.height, spriteRectxMin = rect.xMin, spriteRectyMin = rect.yMin,
            spritePixelsPerUnit = sprite.pixelsPerUnit, spritePivot = sprite.pivot * rect.size,
            tileSize = new Vector2(tiledWidth, tiledHeight), spriteTextureRect = rect, animationSpeed = animationSpeed,
        };
    }

    public override void OnDisable() => Leave();

    void Leave()
    {
        // The map may have gone first.
        if (entity != default && World.Instance != null) World.Instance.entityManager.DestoryEntity(entity);
        // Reset even when the world is gone, so that a second call finds nothing to destroy.
        entity = default;
    }
}
