namespace Engine;

/// <summary>Shows one of several options, and all of them in a list when it is pressed. A press outside closes the list.</summary>
public class Dropdown : Selectable
{
    [Serializable]
    public class Option
    {
        public string text;
        public Sprite image;

        public Option() { }
        public Option(string text, Sprite image = null) { this.text = text; this.image = image; }
    }

    [Stored("options")] List<Option> _options = new();
    [Stored("value")] int _value;

    // What shows the chosen option.
    public Label captionText;
    public Image captionImage;

    /// <summary>The list, switched off until it is opened. It holds <see cref="item"/> in a layout group.</summary>
    public Rectangle template;

    /// <summary>One line of the list: a toggle that is copied for each option.</summary>
    public Toggle item;
    public Label itemText;
    public Image itemImage;

    public BoundEvent<int> onValueChanged = new();

    GameObject list, blocker;

    public List<Option> options { get => _options; set { _options = value; RefreshShown(); } }
    public bool isOpen => list != null;

    /// <summary>The number of the chosen option, from 0.</summary>
    public int value { get => _value; set => Set(value, true); }

    /// <summary>Changes the value without raising the event.</summary>
    public void SetSilently(int value) => Set(value, false);

    void Set(int wanted, bool tell)
    {
        int next = Math.Clamp(wanted, 0, Math.Max(0, _options.Count - 1));
        if (next == _value) return;
        _value = next;
        RefreshShown();
        if (tell) onValueChanged.Invoke(next);
    }

    /// <summary>Shows the chosen option anew; call it after changing the options in place.</summary>
    public void RefreshShown()
    {
        Option chosen = _value >= 0 && _value < _options.Count ? _options[_value] : null;
        Fill(captionText, captionImage, chosen);
    }

    static void Fill(Label text, Image image, Option option)
    {
        if (text != null) text.text = option?.text ?? "";
        if (image == null) return;
        image.sprite = option?.image;
        image.enabled = option?.image != null;
    }

    public override void OnEnable()
    {
        base.OnEnable();
        if (template != null) template.gameObject.SetActive(false);
        RefreshShown();
    }

    public override void OnDisable()
    {
        Hide();
        base.OnDisable();
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (e.button == PointerEvent.Button.Left) Show();
    }

    public override void OnSubmit(InterfaceEvent e) => Show();

    /// <summary>Opens the list above everything else.</summary>
    public void Show()
    {
        if (!IsActive() || !IsInteractable() || isOpen || template == null || item == null) return;
        Canvas canvas = Canvas.Nearest(transform);
        if (canvas is null) return;
        canvas = canvas.rootCanvas;
        MakeBlocker(canvas);
        list = Copy(template.gameObject, template.parent);
        list.name = "List";
        Raise(list, canvas, 1);

        var line = Twin(item);
        for (int i = 0; i < _options.Count; i++)
        {
            int number = i;
            Toggle made = Copy(line, line.transform.parent);
            made.gameObject.name = "Item " + i;
            Fill(Inside(itemText, made), Inside(itemImage, made), _options[i]);
            made.gameObject.SetActive(true);
            made.SetSilently(i == _value);
            made.onValueChanged.AddListener(_ =>
            {
                Hide();
                value = number;
            });
        }
        DestroyNow(line.gameObject);
        list.SetActive(true);
    }

    /// <summary>The part of the copied list that stands for one of the template.</summary>
    T Twin<T>(T part) where T : Component => list.transform.Find(Path(part.transform, template)).GetComponent<T>();

    T Inside<T>(T part, Toggle made) where T : Component =>
        part == null ? null : part.transform == item.transform ? made.GetComponent<T>() : made.transform.Find(Path(part.transform, item.transform)).GetComponent<T>();

    static string Path(Transform t, Transform top)
    {
        string path = t.name;
        for (t = t.parent; t != top; t = t.parent) path = t.name + "/" + path;
        return path;
    }

    void MakeBlocker(Canvas canvas)
    {
        blocker = new GameObject("Blocker", typeof(Rectangle)) { layer = gameObject.layer };
        blocker.transform.SetParent(canvas.transform, false);
        ((Rectangle)blocker.transform).Stretch();
        Raise(blocker, canvas, 0);
        blocker.AddComponent<Image>().color = Color.clear;
        blocker.AddComponent<EventTrigger>().Add(Callback.OnPointerDown, _ => Hide());
    }

    static void Raise(GameObject o, Canvas over, int step)
    {
        Canvas own = o.GetComponent<Canvas>() is { } found ? found : o.AddComponent<Canvas>();
        own.overrideSorting = true;
        own.sortingLayerName = SortingLayers.all[^1];
        own.sortingOrder = Math.Max(30000, over.sortingOrder) + step;
        if (o.GetComponent<Raycaster>() is null) o.AddComponent<CanvasRaycaster>();
    }

    public void Hide()
    {
        if (blocker != null) Destroy(blocker);
        if (list != null) Destroy(list);
        list = blocker = null;
    }
}
