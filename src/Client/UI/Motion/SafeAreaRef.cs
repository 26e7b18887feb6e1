using com.notch;

/// <summary>Moves the upper elements of a panel below the notch, when the player has asked for it on this phone.</summary>
[ScriptSlots]
public class SafeAreaRef : Component
{
    /// <summary>What stays free above the topmost element, in the panel's units.</summary>
    const float Margin = 80;

    public List<GameObject> OffsetObjList = new();

    /// <summary>The panel; without one its own rectangle.</summary>
    public Rectangle NowTran;

    /// <summary>Where the elements stood before.</summary>
    readonly Dictionary<GameObject, float> offsetMap = new();

    public override void Start()
    {
        if (Preferences.GetInt(Device.model + "fix_notch_ui.isNotch", -1) != 1) return;
        if (NowTran == null) NowTran = (Rectangle)transform;
        Apply(FindOffset());
    }

    float FindOffset()
    {
        OffsetObjList.Sort(static (a, b) => Place(b).anchoredPosition.y.CompareTo(Place(a).anchoredPosition.y));
        // Asking also makes the window fill a screen with a notch.
        Rect safeArea = NotchHelper.GetSafeArea();
        if (OffsetObjList.Count == 0) return 0;
        float margin = Application.platform == Platform.IOS ? safeArea.height / 2 : Margin;
        return MathF.Max(0, margin - (Top(NowTran) - Top(Place(OffsetObjList[0]))));
    }

    static Rectangle Place(GameObject element) => (Rectangle)element.transform;

    /// <summary>The height of a rectangle's upper left corner, in the panel's space.</summary>
    float Top(Rectangle of)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        of.GetWorldCorners(corners);
        return NowTran.InverseTransformPoint(corners[1]).y;
    }

    void Apply(float offset)
    {
        foreach (GameObject element in OffsetObjList)
        {
            Rectangle place = Place(element);
            Vector2 at = place.anchoredPosition;
            if (!offsetMap.TryGetValue(element, out float unmoved)) offsetMap[element] = unmoved = at.y;
            place.anchoredPosition = new Vector2(at.x, unmoved - offset);
        }
    }
}
