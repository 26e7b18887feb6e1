/*
 * Displays the remaining count of one goal and lowers it as destroyed things arrive. Setting
 * TargetBind fills the display; after that OnCheck hears of destroyed sprites while the display is
 * enabled. A match sends a copy flying here, and only its landing changes the count, refreshes the
 * label and has the level manager check moves and goals. Other items marked fallAfter merely drop
 * off the board.
 */
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Targets;

/// <summary>Shows one goal, and counts what flies to it.</summary>
public class TargetObject : Component
{
    const float FlightTime = 0.55f;

    public Label countUI;
    public int count;
    public GameObject check;
    public TargetSprite targetBind;
    public Image image;
    public bool done;

    /// <summary>It may count anew what lies on the board.</summary>
    public bool updatable = true;

    public int Count
    {
        get => count;
        // Late arrivals cannot push it below 0: with 0 left, one more still gives 0.
        set => count = Math.Max(0, value);
    }

    public TargetSprite TargetBind
    {
        get => targetBind;
        set
        {
            targetBind = value;
            Count = value.count;
            UpdateTarget();
            // For a goal counted from the field, this replaces the count given with the goal.
            UpdateTargetFromField();
            UpdateTarget();
            // UpdateTarget only ever switches the mark on, so a new goal has to switch off an old
            // one here.
            check.SetActive(done && count < 1);
        }
    }

    public bool IsDone() => done;

    public override void OnEnable() => LevelManager.OnDestroySprite += OnCheck;
    public override void OnDisable() => LevelManager.OnDestroySprite -= OnCheck;

    public void UpdateTarget()
    {
        // Without a label, done and the mark stay as they are.
        if (countUI == null) return;
        countUI.text = count.ToString();
        done = count < 1;
        countUI.enabled = !done;
        if (done) check.SetActive(true);
    }

    public void UpdateTargetFromField()
    {
        if (!targetBind.countFromField || !updatable) return;
        Count = CountFromField(targetBind.sprites);
        UpdateTarget();
    }

    public int CountFromField(List<Sprite> sprites)
    {
        Item[] items = FindObjects<Item>();
        // With a template, items of its name are counted. Otherwise each matching renderer counts,
        // so an item showing two such sprites adds 2.
        return targetBind.prefab != null
            ? items.Count(item => item.name == targetBind.prefab.name)
            : items.Sum(item => item.sr.Count(shown => sprites.Contains(shown.sprite)));
    }

    public int CountFromField(Sprite sprite) => CountFromField([sprite]);

    public void OnCheck(Sprite spr, Vector2 pos, Item item, Action<bool> action)
    {
        bool isTemplate = targetBind.prefab != null && item.TryGetComponent(out IconEditor editor) && editor.icon.Length > 0 && image.sprite.texture == editor.icon[0];
        // The flying copy then shows the goal's own picture, not that of the destroyed item.
        if (isTemplate) spr = image.sprite;
        if (isTemplate || targetBind.sprites.Contains(spr))
        {
            // A goal at 0 sends nothing, and the action is not called. As the count falls only on
            // landing, more copies may be under way than are left to collect.
            if (count >= 1) AnimateSprite(spr, pos, action);
        }
        else if (item.fallAfter && !item.fallAnimated)
        {
            // The flag lets an item fall once, though several sprites or displays may report it.
            item.fallAnimated = true;
            Transform copy = CreateSprite(spr, pos).transform;
            // The tag marks flights to a goal; a falling copy is not one.
            copy.gameObject.tag = "Untagged";
            copy.TweenPositionAxis(1, Field.Instance.worldRect.yMin - 12, 1).Ease(Ease.QuadIn).OnEnd(() => Destroy(copy.gameObject));
        }
    }

    /// <summary>A copy swings over to this display; then it counts.</summary>
    void AnimateSprite(Sprite sprite, Vector2 from, Action<bool> action)
    {
        Transform copy = CreateSprite(sprite, from).transform;
        Vector2 to = image.transform.position;
        float aside = Chance.Range(-2.5f, 2.5f);
        // The way bends 1.2 below a point at 30 percent of the line, and up to 2.5 to either side.
        Vector2 bend = Vector2.Lerp(from, to, 0.3f) + new Vector2(aside, -1.2f);
        float way = 0;
        copy.TweenScale(0.55f, FlightTime).Ease(Ease.QuadIn);
        Tweens.To(() => way, share =>
        {
            way = share;
            // A quadratic curve: halfway, the ends weigh a quarter each and the bend a half. With
            // x from 0 to 10 and the bend at 3, that gives 0 + 1.5 + 2.5 = 4.
            Vector2 now = Vector2.Lerp(Vector2.Lerp(from, bend, share), Vector2.Lerp(bend, to, share), share);
            copy.position = new Vector3(now.x, now.y, 0);
        }, 1, FlightTime).TiedTo(copy.gameObject).Ease(Ease.QuadIn).OnEnd(() =>
        {
            Destroy(copy.gameObject);
            // Nobody waits for it any more, also before it is gone.
            copy.gameObject.tag = "Untagged";
            // Counting the board anew corrects the number whatever order the copies land in; other
            // goals lose one for each landing.
            if (targetBind.countFromField) Count = CountFromField(targetBind.sprites);
            else Count--;
            UpdateTarget();
            // Stops a punch still running and restores the scale, or quick arrivals would build on
            // a size already changed.
            Tweens.Stop(transform);
            transform.localScale = Vector3.one;
            transform.PunchScale(Vector3.one * 0.18f, 0.25f, 4);
            // Comes after the update, so that the check sees the new count and done.
            LevelManager.Instance.CheckMovesAndTargets();
            action?.Invoke(done);
        });
    }

    static GameObject CreateSprite(Sprite sprite, Vector2 at)
    {
        // Tagged as a flight from the start; the callers take the tag off when it no longer counts
        // as one.
        var copy = new GameObject("target_sprite", typeof(SpriteRenderer)) { tag = Field.AnimatedTarget };
        copy.transform.SetParent(LevelManager.Instance.transform, false);
        copy.transform.position = at;
        var shown = copy.GetComponent<SpriteRenderer>();
        (shown.sprite, shown.sortingLayerName, shown.sortingOrder) = (sprite, "UI", 10);
        return copy;
    }
}
