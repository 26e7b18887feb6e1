namespace vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;

/// <summary>A screen, or a part of one. It finds its widgets by their objects' names, and hears every click on its buttons.</summary>
public abstract class BasePanel : Component
{
    Dictionary<string, List<Component>> controllers;
    [Stored] bool _autoReFresh;

    public override void Awake() => controllers = new();

    /// <summary>The place to file and fill the widgets.</summary>
    public abstract void InitComponents();

    public override void Update()
    {
        if (_autoReFresh) ReFresh();
    }

    public virtual void ReFresh() { }
    public virtual void Open(object info) => Show(null);

    public virtual void Close(object info)
    {
        Hide(null);
        Destroy(gameObject);
    }

    public virtual void Show(object info) { }
    public virtual void Hide(object info) { }

    /// <param name="name">Of the button's object.</param>
    public virtual void OnButtonClick(string name) { }

    public void AutoReFresh(bool open) => _autoReFresh = open;

    protected void SetShown(string name, bool isShown) => GetUIComponent<Component>(name).gameObject.SetActive(isShown);

    protected void FindComponent<T>() where T : Component => FindComponent<T>(gameObject);

    /// <summary>Files all widgets of a kind. A button is heard when it is the first thing filed under its name.</summary>
    protected void FindComponent<T>(GameObject owner) where T : Component
    {
        foreach (T widget in owner.GetComponentsInChildren<T>(true))
        {
            string name = widget.gameObject.name;
            if (!controllers.TryGetValue(name, out List<Component> filed))
            {
                controllers.Add(name, filed = new());
                if (widget is Button button) button.onClick.AddListener(() => OnButtonClick(name));
            }
            filed.Add(widget);
        }
    }

    /// <returns>The last one of its kind under this name, or null.</returns>
    public T GetUIComponent<T>(string name) where T : Component => controllers.TryGetValue(name, out List<Component> filed) ? filed.OfType<T>().LastOrDefault() : null;

    /// <returns>One for each widget under this name, null where it is of another kind; null for an unknown name.</returns>
    public List<T> GetUIComponents<T>(string name) where T : Component => controllers.TryGetValue(name, out List<Component> filed) ? filed.ConvertAll(widget => widget as T) : null;
}
