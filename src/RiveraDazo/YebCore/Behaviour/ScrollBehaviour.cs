namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>
/// Items along one or more lines in space, scrolled by moving the whole list. What an item looks like is up to
/// <see cref="itemRenderer"/>, which also switches on the items that it shows.
/// </summary>
public class ScrollBehaviour : Component
{
    /// <param name="index">-1 for one that is not needed.</param>
    public delegate void ListItemRenderer(int index, Transform item, bool isShow);

    public class ItemInfo
    {
        public bool isShow;
        public Transform trans;
    }

    public ListItemRenderer itemRenderer;

    /// <summary>Between two items of a line.</summary>
    public float spaceDis = 0.1f;

    /// <summary>So much of a line is seen at once.</summary>
    public float visibleDis = 0.5f;

    /// <summary>For whoever turns a finger's way into scrolling, and so is <see cref="scrollable"/>.</summary>
    public float moveSpeed = 0.1f;
    public bool scrollable = true;

    /// <summary>Where each line begins.</summary>
    public List<Vector3> lines = new();

    /// <summary>The box around an item that takes touches.</summary>
    public Vector3 touchSize = Vector3.one;

    readonly Dictionary<int, List<ItemInfo>> _objectDic = new();
    Vector3 _startPos;
    float _maxScrollDis, _curScrollDis;
    int _numItems;

    int perLine => lines.Count == 0 ? 0 : (_numItems + lines.Count - 1) / lines.Count;

    public override void Awake() => _startPos = transform.localPosition;

    public int numItems
    {
        get => _numItems;
        set
        {
            _numItems = value;
            RefreshItems();
        }
    }

    /// <summary>Shows all items anew, from the beginning.</summary>
    public void RefreshItems()
    {
        _maxScrollDis = MathF.Max(0, spaceDis * perLine - visibleDis);
        for (int line = 0; line < lines.Count; line++) RefreshLine(line);
        SetScrollPer(0);
    }

    void RefreshLine(int line)
    {
        if (!_objectDic.TryGetValue(line, out List<ItemInfo> items)) _objectDic[line] = items = new();
        int first = line * perLine, count = Math.Clamp(_numItems - first, 0, perLine);
        for (int i = 0; i < count; i++)
        {
            if (i == items.Count) items.Add(new ItemInfo { trans = NewItem() });
            items[i].isShow = true;
            items[i].trans.localPosition = lines[line] + Vector3.right * ((i + 0.5f) * spaceDis);
            itemRenderer?.Invoke(first + i, items[i].trans, true);
        }
        // Kept: those once shown are told off at each refresh.
        foreach (ItemInfo item in items.Skip(count).Where(item => item.isShow))
        {
            itemRenderer?.Invoke(-1, item.trans, false);
            item.trans.gameObject.SetActive(false);
        }
    }

    Transform NewItem()
    {
        var item = new GameObject("Item");
        item.transform.SetParent(transform, false);
        var touched = item.AddComponent<BoxCollider>();
        touched.center = new Vector3(0, touchSize.y / 2, 0);
        touched.size = touchSize;
        return item.transform;
    }

    /// <param name="newVal">How far, not which share.</param>
    public void SetScrollPer(float newVal)
    {
        _curScrollDis = Math.Clamp(newVal, 0, _maxScrollDis);
        UpdateNewPos();
    }

    public void UpdateNewPos() => transform.localPosition = _startPos - transform.right * _curScrollDis;

    /// <returns>Null for a line that was never shown.</returns>
    public Transform GetItemTrans(int index) => perLine > 0 && _objectDic.TryGetValue(index / perLine, out List<ItemInfo> items) ? items[index % perLine].trans : null;
}
