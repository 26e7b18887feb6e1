/*
 * Shows one short message at a time in front of the game. Show finds or adds the Toast on the
 * dispatcher's object, stops its running task and starts Appear, which sets the text, waits and
 * hides the panel. Awake builds the panel and label that Appear relies on.
 */
using System.Collections;

namespace Ostrel.Sdk;

/// <summary>A line of text over the picture for two seconds. A newer one takes its place.</summary>
[HostService]
public sealed class Toast : Component
{
    const float Seconds = 2, Width = 900, Height = 130, FromBelow = 420;

    GameObject panel;
    Label label;

    /// <summary>What is to be seen now; empty most of the time.</summary>
    public string text { get; private set; } = "";

    public static void Show(string text)
    {
        GameObject holder = Dispatcher.instance.gameObject;
        if (!holder.TryGetComponent(out Toast toast)) toast = holder.AddComponent<Toast>();
        // Without this the older task would hide the newer text too early: with toasts at 0 and
        // 1.5 seconds, the second would vanish after half a second.
        toast.StopTasks();
        toast.StartTask(toast.Appear(text ?? ""));
    }

    public override void Awake()
    {
        panel = new GameObject("toast", typeof(Canvas));
        panel.transform.SetParent(transform, false);
        // The last sorting layer and the highest order put the toast in front of canvases with a
        // lower order.
        Canvas canvas = panel.GetComponent<Canvas>();
        (canvas.sortingLayerName, canvas.sortingOrder) = (SortingLayers.all[^1], short.MaxValue);
        // The image is placed before the label, as later siblings are drawn over earlier ones.
        Place<Image>(panel.transform).color = new Color(0.1f, 0.12f, 0.16f, 0.85f);
        label = Place<Label>(panel.transform);
        (label.fontSize, label.color, label.alignment) = (40, Color.white, Alignment.MiddleCenter);
    }

    static T Place<T>(Transform parent) where T : Graphic
    {
        var graphic = new GameObject(typeof(T).Name, typeof(T)).GetComponent<T>();
        graphic.transform.SetParent(parent, false);
        graphic.raycastTarget = false;
        var place = (Rectangle)graphic.transform;
        // Both anchors sit at the middle of the bottom edge, so the position counts from there and
        // sizeDelta is the full size, 900 by 130.
        place.anchorMin = place.anchorMax = new Vector2(0.5f, 0);
        place.anchoredPosition = new Vector2(0, FromBelow);
        place.sizeDelta = new Vector2(Width, Height);
        return graphic;
    }

    IEnumerator Appear(string words)
    {
        label.text = text = words;
        panel.SetActive(true);
        yield return Wait.RealSeconds(Seconds);
        text = "";
        panel.SetActive(false);
    }
}
