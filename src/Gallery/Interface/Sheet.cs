using System;

namespace Gallery;

/// <summary>Short ways to lay out a screen in code, with the art kit's sprites. Places count from the parent's middle.</summary>
sealed class Sheet
{
    readonly SpriteAtlas sprites = Resources.Load<SpriteAtlas>("gallery/sprites");

    public readonly Canvas canvas;

    public Sheet()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        camera.clearFlags = CameraClear.Color;
        camera.backgroundColor = Palette.Get("cream");
        canvas = new GameObject("Canvas", typeof(Canvas), typeof(CanvasScaler), typeof(CanvasRaycaster)).GetComponent<Canvas>();
        canvas.GetComponent<CanvasScaler>().mode = CanvasScaler.Mode.Expand;
        if (EventSystem.current == null) new GameObject("Events", typeof(EventSystem));
    }

    public Sprite Sprite(string name) => sprites == null ? null : sprites.GetSprite(name);

    public static Rectangle Place(Component parent, string name, float x, float y, float width, float height)
    {
        var place = (Rectangle)new GameObject(name, typeof(Rectangle)).transform;
        place.SetParent(parent.transform, false);
        place.anchoredPosition = new Vector2(x, y);
        place.sizeDelta = new Vector2(width, height);
        return place;
    }

    /// <summary>A sprite in a colour of the palette; those with borders are sliced.</summary>
    public Image Picture(Component parent, string sprite, string color, float x, float y, float width, float height)
    {
        var image = Place(parent, sprite, x, y, width, height).gameObject.AddComponent<Image>();
        image.sprite = Sprite(sprite);
        image.color = Palette.Get(color);
        if (image.sprite != null && image.sprite.border != Vector4.zero)
        {
            image.type = Image.Type.Sliced;
            // Round ends stay round on flat things.
            float corner = image.sprite.border.x / image.pixelsPerUnit, room = MathF.Min(width, height) / 2;
            if (corner > room) image.pixelsPerUnitMultiplier = corner / room;
        }
        return image;
    }

    /// <summary>A white card that lies a little above the ground.</summary>
    public Image Card(Component parent, float x, float y, float width, float height)
    {
        Image shade = Picture(parent, "panel-large", "ink", x, y - 8, width, height);
        shade.color = new Color(shade.color.r, shade.color.g, shade.color.b, 0.1f);
        shade.raycastTarget = false;
        return Picture(parent, "panel-large", "white", x, y, width, height);
    }

    public Button Button(Component parent, string color, string icon, float x, float y, float width, float height)
    {
        Image face = Picture(parent, "button", color, x, y, width, height);
        float size = MathF.Min(width, height) * 0.55f;
        Picture(face, icon, "white", 0, height * 0.04f, size, size).raycastTarget = false;
        var button = face.gameObject.AddComponent<Button>();
        button.colors.highlighted = new Color(0.93f, 0.93f, 0.93f);
        return button;
    }
}
