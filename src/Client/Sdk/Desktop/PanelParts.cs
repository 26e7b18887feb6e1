/*
 * Builds the canvases, pictures, labels and buttons of the panels in code. MakeCanvas gives the
 * root of a panel, and the other methods hang their parts below a parent. Picture and Text both go
 * through Place, which creates the object and sets its position and size, and Button lays a Text
 * over a Picture.
 */
namespace Ostrel.Sdk;

/// <summary>What the panels are built of that take the place of the phone's own screens. Places count from the parent's middle.</summary>
static class PanelParts
{
    /// <summary>Lies over the whole game, below the toast alone.</summary>
    public static GameObject MakeCanvas(Component holder, string name)
    {
        // The canvas takes the last sorting layer and order 32766, which leaves one order, 32767,
        // free above it.
        var canvas = new GameObject(name, typeof(Canvas), typeof(CanvasRaycaster)).GetComponent<Canvas>();
        canvas.transform.SetParent(holder.transform, false);
        (canvas.sortingLayerName, canvas.sortingOrder) = (SortingLayers.all[^1], short.MaxValue - 1);
        return canvas.gameObject;
    }

    public static T Place<T>(Component parent, float x, float y, float width, float height) where T : Graphic
    {
        var graphic = new GameObject(typeof(T).Name, typeof(T)).GetComponent<T>();
        // False keeps the local position and scale, so the numbers set next count within the
        // parent and not in the world.
        graphic.transform.SetParent(parent.transform, false);
        graphic.rectangle.anchoredPosition = new Vector2(x, y);
        graphic.rectangle.sizeDelta = new Vector2(width, height);
        return graphic;
    }

    public static Image Picture(Component parent, string sprite, string color, float x, float y, float width, float height)
    {
        Image image = Place<Image>(parent, x, y, width, height);
        image.color = Palette.Get(color);
        // Without the client's content it is a plain rectangle.
        var sprites = Resources.Load<SpriteAtlas>("gallery/sprites");
        if (sprites == null) return image;
        image.sprite = sprites.GetSprite(sprite);
        // Sliced stretches the middle of the sprite and leaves its corners alone, so one sprite
        // serves faces of different sizes.
        image.type = Image.Type.Sliced;
        return image;
    }

    public static Label Text(Component parent, string words, float size, string color, float y, float width, float height)
    {
        Label label = Place<Label>(parent, 0, y, width, height);
        (label.text, label.fontSize, label.color, label.alignment, label.raycastTarget) = (words, size, Palette.Get(color), Alignment.MiddleCenter, false);
        return label;
    }

    public static void Button(Component parent, string words, string color, float y, float width, Action press)
    {
        Image face = Picture(parent, "button", color, 0, y, width, 110);
        // The words take no raycasts, so a press on them reaches the face below, which carries the
        // listener.
        Text(face, words, 40, "white", 5, width, 80).style = FontStyle.Bold;
        face.gameObject.AddComponent<Button>().onClick.AddListener(press);
    }
}
