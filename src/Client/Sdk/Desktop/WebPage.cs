using System.Collections;

namespace Ostrel.Sdk;

/// <summary>
/// A web page inside the game. A desktop has a browser of its own: the page opens there, and a panel keeps its place in the
/// game until the player closes it.
/// </summary>
public sealed class WebPage : Component
{
    const int Fine = 200, Refused = -1;

    /// <summary>Whether the player may close it.</summary>
    public Func<WebPage, bool> shouldClose;
    public Action<WebPage, int, string> pageFinished, pageFailed;
    public Action<WebPage, ScreenOrientation> turned;

    /// <summary>Pixels of the screen, from its upper left corner.</summary>
    public Rect frame { get; set; }

    /// <summary>When set, the page lies over this instead of its frame.</summary>
    public Rectangle reference { get; set; }

    GameObject panel;
    Image card;
    Label words;
    string address;
    bool opened;

    public bool isShown => panel.activeSelf;

    public override void Awake()
    {
        panel = PanelParts.MakeCanvas(this, "web page");
        card = PanelParts.Picture(panel.transform, "panel-large", "white", 0, 0, 0, 0);
        card.rectangle.anchorMin = card.rectangle.anchorMax = card.rectangle.pivot = Vector2.zero;
        words = PanelParts.Text(card, "", 40, "ink", 170, 700, 160);
        PanelParts.Button(card, "Open it again", "sky", -10, 560, Open);
        PanelParts.Button(card, "Close", "slate", -150, 560, Close);
        panel.SetActive(false);
        Screen.resized += Turn;
    }

    public override void OnDestroy() => Screen.resized -= Turn;

    void Turn() => turned?.Invoke(this, Screen.orientation);

    /// <summary>The browser fetches the page, so there is nothing to wait for.</summary>
    public void Load(string url)
    {
        (address, opened) = (url, false);
        if (isShown) Open();
        // One that could not be opened was told as failed, and never finishes.
        if (opened || !isShown) StartTask(Finish(url));
    }

    IEnumerator Finish(string url)
    {
        yield return null;
        pageFinished?.Invoke(this, Fine, url);
    }

    public void Show()
    {
        panel.SetActive(true);
        if (!opened && address is not null) Open();
    }

    public void Hide() => panel.SetActive(false);

    void Open()
    {
        opened = Application.OpenAddress(address);
        words.text = opened ? "This page is open in your browser:\n" + new Uri(address).Host : "This page cannot be opened";
        if (!opened) pageFailed?.Invoke(this, Refused, "No browser opened " + address);
    }

    void Close()
    {
        if (shouldClose?.Invoke(this) == false) return;
        Hide();
        Destroy(panel);
        Destroy(this);
    }

    public override void LateUpdate()
    {
        if (panel == null || !isShown) return;
        Rect place = new(frame.x, Screen.height - frame.y - frame.height, frame.width, frame.height);
        if (reference != null)
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            reference.GetWorldCorners(corners);
            Canvas canvas = reference.GetComponentInParent<Canvas>();
            Camera camera = canvas == null || canvas.mode == CanvasMode.Overlay ? null : canvas.worldCamera;
            Vector3 low = corners[0], high = corners[2];
            if (camera != null) (low, high) = (camera.WorldToScreenPoint(low), camera.WorldToScreenPoint(high));
            place = new Rect(low.x, low.y, high.x - low.x, high.y - low.y);
        }
        card.rectangle.anchoredPosition = new Vector2(place.x, place.y);
        card.rectangle.sizeDelta = new Vector2(place.width, place.height);
    }
}
