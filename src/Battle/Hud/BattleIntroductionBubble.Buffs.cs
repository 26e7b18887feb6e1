/*
 * Keeps the buff icons of the introduction bubble and the room their list takes in the frame.
 * UpdateBuffIcon looks an icon up by buff and name; for a new one it takes an item from the pool,
 * or copies the template when the pool is empty. RemoveBuffIcon and ReleaseAllBuffs hide items and
 * push them back, so an item sits either in buffMap or in buffItemPool. UpdateBuffFrameSize ties
 * the extra frame height to whether the list is active.
 */
namespace Ostrel.Battle;

public partial class BattleIntroductionBubble
{
    /// <summary>An icon in the list of buffs.</summary>
    public class BuffItemData
    {
        public GameObject obj;
        public int num;
        public Sprite icon;
        public Image img;
        public RichLabel text;

        public void SetIcon(Sprite icon)
        {
            this.icon = icon;
            if (img != null) img.sprite = icon;
        }

        /// <summary>One alone is not counted.</summary>
        public void SetNum(int num)
        {
            // Stored even without a label, so that SetItemObj can write it later. With 1 the text
            // becomes "1" but stays hidden; 3 shows "3".
            this.num = num;
            if (text == null) return;
            text.text = num.ToString();
            text.gameObject.SetActive(num > 1);
        }

        public void SetItemObj(GameObject item)
        {
            obj = item;
            img = item.GetComponent<Image>();
            Transform label = item.transform.Find("Text");
            text = label == null ? null : label.GetComponent<RichLabel>();
            // Icon and number may have been set before there was an object, so both are applied
            // again to the parts just found.
            SetIcon(icon);
            SetNum(num);
        }

        public void SetParent(Transform parent)
        {
            if (obj == null) return;
            obj.transform.SetParent(parent);
            (obj.transform.localPosition, obj.transform.localScale, obj.transform.localRotation) = (Vector3.zero, Vector3.one, Rotation.identity);
        }

        public void HideItem() { if (obj != null) obj.SetActive(false); }
        public void ShowItem() { if (obj != null) obj.SetActive(true); }
    }

    GameObject buffItem;
    Transform buffListContent;
    Rectangle buffListContentRect;

    /// <summary>By buff and icon. Kept: a buff that has lost all its icons still makes the list show.</summary>
    Dictionary<int, Dictionary<string, BuffItemData>> buffMap;
    readonly Stack<BuffItemData> buffItemPool = new();

    /// <returns>True when the icon is new.</returns>
    public bool UpdateBuffIcon(int buffId, string icon, int num)
    {
        buffMap ??= new();
        if (!buffMap.TryGetValue(buffId, out Dictionary<string, BuffItemData> icons)) buffMap[buffId] = icons = new();
        if (icons.TryGetValue(icon, out BuffItemData item))
        {
            item.SetNum(num);
            FitBuffs();
            return false;
        }
        icons[icon] = item = GetBuffItem(icon);
        item.SetNum(num);
        item.SetParent(buffListContent);
        item.ShowItem();
        return true;
    }

    public void RemoveBuffIcon(int buffId, string icon)
    {
        if (buffMap is null || !buffMap.TryGetValue(buffId, out Dictionary<string, BuffItemData> icons)) return;
        if (icons.Remove(icon, out BuffItemData item))
        {
            // Leaves the content for the list itself before it is pooled; UpdateBuffIcon hangs it
            // under the content again on reuse.
            item.SetParent(buffList);
            ReleaseBuffItem(item);
        }
        FitBuffs();
    }

    public void RebuildLayoutBuffList() { if (buffListContentRect != null) Layout.Rebuild(buffListContentRect); }

    /// <summary>
    /// While DetermineFrameSize is pending, nothing is done here: it may set the frame height anew
    /// from the default and then calls UpdateBuffFrameSize itself. Height added earlier would be
    /// lost, with the list already active.
    /// </summary>
    void FitBuffs() { if (mDelayedCoroutine is null && curState == BubbleState.STATE_INTRADUCTION) UpdateBuffFrameSize(); }

    /// <summary>Shows the list of buffs if there are any, and makes room for it in the frame.</summary>
    void UpdateBuffFrameSize()
    {
        if (buffList == null || buffListContent == null || buffItem == null) return;
        bool wanted = buffMap is { Count: > 0 }, shown = buffList.gameObject.activeSelf;
        // Height is added or taken only on a change. With a list 40 high, showing adds 40, a
        // second call adds nothing, and hiding takes the 40 off again.
        if (wanted == shown) return;
        float height = buffList.rect.height;
        bubbleFrame.sizeDelta += Vector2.up * (wanted ? height : -height);
        buffList.gameObject.SetActive(wanted);
    }

    BuffItemData GetBuffItem(string icon)
    {
        if (!buffItemPool.TryPop(out BuffItemData item))
        {
            item = new BuffItemData();
            if (buffItem != null) item.SetItemObj(Copy(buffItem));
        }
        BattleComponentHub hub = manager.hub;
        if (hub != null && hub.hudManager != null && hub.hudManager.style != null && hub.hudManager.style.buffIcons != null)
            item.SetIcon(hub.hudManager.style.buffIcons.GetSpriteByName(icon));
        return item;
    }

    void ReleaseBuffItem(BuffItemData item)
    {
        item.HideItem();
        buffItemPool.Push(item);
    }

    void ReleaseAllBuffs()
    {
        if (buffMap is null) return;
        foreach (Dictionary<string, BuffItemData> icons in buffMap.Values)
            foreach (BuffItemData item in icons.Values) ReleaseBuffItem(item);
        // Must follow the release: an item left in the map could be handed out from the pool for
        // another buff at the same time.
        buffMap.Clear();
    }
}
