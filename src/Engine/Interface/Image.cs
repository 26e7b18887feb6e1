namespace Engine;

/// <summary>Shows a sprite in its rectangle; without one, the plain rectangle in its colour.</summary>
public partial class Image : Graphic, ILayoutElement
{
    public enum Type
    {
        /// <summary>Stretched as a whole.</summary>
        Simple,
        /// <summary>The borders keep their width.</summary>
        Sliced,
        /// <summary>Repeated at its own size between the borders.</summary>
        Tiled,
        /// <summary>Only a share of it shows, for bars and clocks.</summary>
        Filled,
    }

    [Stored("sprite")] Sprite _sprite;
    [Stored("type")] Type _type;
    [Stored("keepAspect")] bool _keepAspect;
    [Stored("fillCenter")] bool _fillCenter = true;
    [Stored("pixelsPerUnitMultiplier")] float _pixelsPerUnitMultiplier = 1;

    Sprite _overrideSprite;

    public Sprite sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value) return;
            _sprite = value;
            SetAllDirty();
        }
    }

    /// <summary>Shown in place of <see cref="sprite"/> until it is null again; not stored.</summary>
    public Sprite overrideSprite
    {
        get => shownSprite;
        set
        {
            if (_overrideSprite == value) return;
            _overrideSprite = value;
            SetAllDirty();
        }
    }

    protected Sprite shownSprite => _overrideSprite != null ? _overrideSprite : _sprite;

    public Type type { get => _type; set { _type = value; SetVerticesDirty(); } }

    /// <summary>Simple and filled pictures keep their proportions inside the rectangle.</summary>
    public bool keepAspect { get => _keepAspect; set { _keepAspect = value; SetVerticesDirty(); } }

    /// <summary>Off: of a sliced or tiled picture only the border shows.</summary>
    public bool fillCenter { get => _fillCenter; set { _fillCenter = value; SetVerticesDirty(); } }

    /// <summary>Above 1 the borders and tiles of the picture get smaller.</summary>
    public float pixelsPerUnitMultiplier { get => _pixelsPerUnitMultiplier; set { _pixelsPerUnitMultiplier = value; SetVerticesDirty(); } }

    public override Texture mainTexture => shownSprite != null ? shownSprite.texture : null;

    /// <summary>Pixels of the sprite in one canvas unit.</summary>
    public float pixelsPerUnit =>
        (shownSprite != null ? shownSprite.pixelsPerUnit : 100) / (canvas is null ? 100 : canvas.referencePixelsPerUnit);

    float borderPixelsPerUnit => pixelsPerUnit * MathF.Max(0.01f, _pixelsPerUnitMultiplier);

    public override void SetNativeSize()
    {
        if (shownSprite == null) return;
        rectangle.anchorMax = rectangle.anchorMin;
        rectangle.sizeDelta = shownSprite.rect.size / pixelsPerUnit;
    }

    public virtual void CalculateLayoutInputHorizontal() { }
    public virtual void CalculateLayoutInputVertical() { }
    public virtual float minWidth => 0;
    public virtual float preferredWidth => Preferred(0);
    public virtual float flexibleWidth => -1;
    public virtual float minHeight => 0;
    public virtual float preferredHeight => Preferred(1);
    public virtual float flexibleHeight => -1;
    public virtual int layoutPriority => 0;

    float Preferred(int axis)
    {
        if (shownSprite == null) return 0;
        Vector4 border = shownSprite.border;
        return _type is Type.Sliced or Type.Tiled
            ? (axis == 0 ? border.x + border.z : border.y + border.w) / borderPixelsPerUnit
            : shownSprite.rect.size[axis] / pixelsPerUnit;
    }
}
