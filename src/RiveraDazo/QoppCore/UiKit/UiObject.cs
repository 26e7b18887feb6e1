namespace ZizedOzoziru.UiKit;

/// <summary>
/// An element of a screen, for code. Its places and sizes are in the screen's own units, from the upper left corner, y down. What it
/// shows are the components of its object.
/// </summary>
public class UiObject
{
    public GameObject gameObject { get; private set; }
    public Rectangle rectangle => (Rectangle)gameObject.transform;
    public string name => gameObject.name;
    public bool isDisposed => gameObject == null;

    public T Get<T>() where T : Component => gameObject.GetComponent<T>();

    public Vector2 size
    {
        get => rectangle.rect.size;
        set
        {
            rectangle.SetSize(0, value.x);
            rectangle.SetSize(1, value.y);
        }
    }

    /// <summary>Where its pivot stands in the element above.</summary>
    public Vector2 position
    {
        get => FromCorner((Rectangle)rectangle.parent, rectangle.localPosition);
        set
        {
            Rect above = ((Rectangle)rectangle.parent).rect;
            rectangle.localPosition = new Vector3(above.xMin + value.x, above.yMax - value.y, rectangle.localPosition.z);
        }
    }

    static Vector2 FromCorner(Rectangle place, Vector2 local) => new(local.x - place.rect.xMin, place.rect.yMax - local.y);

    /// <summary>Where a point of the screen lies in this element.</summary>
    /// <param name="global">In pixels from the upper left corner.</param>
    public Vector2 GlobalToLocal(Vector2 global)
    {
        rectangle.ScreenToLocal(new Vector2(global.x, Screen.height - global.y), null, out Vector2 local);
        return FromCorner(rectangle, local);
    }

    internal void Take(GameObject shown)
    {
        gameObject = shown;
        Construct();
    }

    /// <summary>Its object is there, with all below. Classes of their own look here for what they need.</summary>
    protected virtual void Construct() { }

    public virtual void Dispose()
    {
        if (!isDisposed) DestroyNow(gameObject);
    }
}
