using Ostrel.UI;

namespace Ostrel.Script;

public partial class Utility
{
    static readonly List<string> listProfilerString = new();

    /// <summary>Told of the pieces of work that scripts mark for measuring.</summary>
    public static Action<string> OnBeginSample;
    public static Action OnEndSample;

    public static Vector2 GetTouchPosition() => Input.mousePosition;

    public static void SyncPositionAndRotate(Transform src, Transform dst)
    {
        dst.position = src.position;
        dst.rotation = src.rotation;
    }

    /// <summary>Places an object where, for its own camera, it covers one that another camera sees.</summary>
    public static void SyncPos(Transform go, Camera goCam, Camera tCam, Transform tT, Vector3 offset)
    {
        if (go != null && goCam != null && tCam != null && tT != null)
            tT.position = tCam.ViewportToWorldPoint(goCam.WorldToViewportPoint(go.position)) + offset;
    }

    /// <summary>Places an element of the interface over an object. False when something is missing.</summary>
    /// <param name="cv">The element's canvas; null for one that lies over everything.</param>
    public static bool SyncPosUI(Transform go, Camera goCam, Canvas cv, Rectangle tT, Vector2 offset)
    {
        if (go == null || goCam == null || tT == null) return false;
        if (go.gameObject.activeInHierarchy) MoveOver(go.position, goCam, cv, tT, offset);
        return true;
    }

    /// <summary>The same for a point of the world.</summary>
    /// <returns>The element's new place, or the offset alone when it did not move.</returns>
    public static Vector3 SyncW2UI(Vector3 position, Camera goCam, Canvas cv, Rectangle tT, Vector2 offset) =>
        goCam != null && tT != null && MoveOver(position, goCam, cv, tT, offset) ? tT.anchoredPosition : offset;

    static bool MoveOver(Vector3 position, Camera camera, Canvas canvas, Rectangle element, Vector2 offset)
    {
        Vector2 screen = camera.WorldToScreenPoint(position);
        if (element.parent is not Rectangle around || !around.ScreenToLocal(screen, canvas == null ? null : canvas.worldCamera, out Vector2 local)) return false;
        element.anchoredPosition = local + offset;
        return true;
    }

    /// <summary>Works a button as a finger would.</summary>
    /// <param name="nType">-1 whatever the object understands, 2 presses and 3 lets go a <see cref="PressButton"/>, 4 clicks a <see cref="StateButton"/>.</param>
    public static void ExecuteUIEvents(GameObject go, int nType)
    {
        if (go == null) return;
        bool isPress = go.TryGetComponent(out PressButton _), isState = go.TryGetComponent(out StateButton _);
        Callback? sent = nType switch
        {
            -1 when EventSystem.HandlerOf(go, Callback.OnPointerClick) == go => Callback.OnPointerClick,
            -1 or 2 when isPress => Callback.OnPointerDown,
            3 when isPress => Callback.OnPointerUp,
            -1 or 4 when isState => Callback.OnPointerUp,
            _ => null,
        };
        if (sent is { } callback) EventSystem.Send(go, callback, new PointerEvent());
    }

    /// <summary>Also true for a destroyed one.</summary>
    public static bool IsObjNull(EngineObject obj) => obj == null;

    /// <summary>What the tracks of a timeline want to be bound to, in order.</summary>
    public static List<TrackOutput> TimelineAssetOutputs(Timeline timelineAsset) => [.. timelineAsset.outputs];

    /// <summary>For the object and all below it.</summary>
    public static void SetLayer(GameObject go, int layer)
    {
        go.layer = layer;
        foreach (Transform child in go.transform) SetLayer(child.gameObject, layer);
    }

    /// <param name="type">1 a number, 2 a colour, else a vector.</param>
    public static void SetMaterialBlockProperty(int type, Renderer r, string m_PropertyName, Vector4 v)
    {
        var block = new MaterialBlock();
        r.GetBlock(block);
        if (type == 1) block.SetFloat(m_PropertyName, v.x);
        else if (type == 2) block.SetColor(m_PropertyName, new Color(v.x, v.y, v.z, v.w));
        else block.SetVector(m_PropertyName, v);
        r.SetBlock(block);
    }

    public static RenderTarget GetTemporaryRT() => RenderTarget.Borrow(Screen.width, Screen.height);
    public static void ReleaseTemporaryRT(RenderTarget rt) => RenderTarget.GiveBack(rt);

    public static Rect RectTransform2ScreenSpace(Camera camera, Rectangle rectTransform)
    {
        Span<Vector3> worldCorners = stackalloc Vector3[4];
        rectTransform.GetWorldCorners(worldCorners);
        foreach (ref Vector3 corner in worldCorners) corner = camera.WorldToScreenPoint(corner);
        Vector3 first = worldCorners[0];
        return new Rect(first.x, first.y, MathF.Abs(worldCorners[3].x - first.x), MathF.Abs(worldCorners[1].y - first.y));
    }

    /// <summary>How wide a text stands in the world.</summary>
    public static float GetTextMeshWidth(TextMesh textMesh)
    {
        Font font = textMesh.font;
        font.Prepare(textMesh.text, font.fontSize, textMesh.style);
        float width = 0;
        foreach (char c in textMesh.text)
            if (font.GetAdvance(c, font.fontSize, textMesh.style, out float advance)) width += advance;
        return width * textMesh.characterSize;
    }

    /// <returns>The number by which <see cref="BeginSample"/> knows the name.</returns>
    public static int AppendProfilerString(string str)
    {
        listProfilerString.Add(str);
        return listProfilerString.Count - 1;
    }

    // Who measures must not break off the work that is measured.
    public static void BeginSample(int idx) => Guard.Each(OnBeginSample, one => one(idx < listProfilerString.Count ? listProfilerString[idx] : "Unknown"));
    public static void EndSample() => Guard.Each(OnEndSample);

    public static Array CreateInstance(Type T, int size) => Array.CreateInstance(T, size);

    /// <summary>Tells a script of each object that a loader has placed.</summary>
    public static void RegisterEffectLoadCallback(DynamicGameObjectLoader loader, Action<DynamicGameObjectLoader, GameObject> callback) => loader.SetCallback(callback);
}
