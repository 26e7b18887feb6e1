using System.IO;

namespace CastleRaid;

/// <summary>What the pieces of a level share.</summary>
public static class DrawThenArmyHelp
{
    public static T GetOrAddComponent<T>(GameObject obj) where T : Component => obj.GetComponent<T>().Exists(out T found) ? found : obj.AddComponent<T>();

    public static DTAEntityType GetDTAEntityType(GameObject obj) => obj.TryGetComponent(out DTAType marked) ? marked.entityType : DTAEntityType.None;

    /// <summary>Its sprite is drawn that large, and its line collider runs around it.</summary>
    public static void SetSpriteSizeAndCollider(Transform node, Vector2 size)
    {
        if (node == null) return;
        if (node.TryGetComponent(out SpriteRenderer shown)) shown.size = size;
        if (node.TryGetComponent(out EdgeCollider2D edge)) edge.points = Around(size);
    }

    /// <summary>A closed rectangle about the origin, from its upper left corner.</summary>
    internal static Vector2[] Around(Vector2 size)
    {
        (float x, float y) = (size.x / 2, size.y / 2);
        return [new(-x, y), new(x, y), new(x, -y), new(-x, -y), new(-x, y)];
    }

    /// <summary>Calls back when the renderer shows the picture of that file already. It loads nothing.</summary>
    public static void SetSprite(SpriteRenderer spriteRenderer, string path, Action callback)
    {
        if (spriteRenderer == null || string.IsNullOrEmpty(path)) return;
        if (spriteRenderer.sprite != null && spriteRenderer.sprite.name == Path.GetFileNameWithoutExtension(path)) callback?.Invoke();
    }
}
