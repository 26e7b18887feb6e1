/*
 * Pairs the children of Item and Target by index and solves the level once every target spot has
 * been pressed. Awake hides the target spots and makes them clickable; OnTargetClick shows a
 * pressed one and counts it. A spot's enabled renderer doubles as the record that it was found,
 * which both the click and the hint in Update read. The hint event only sets a flag, and Update
 * does the blinking.
 */
namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Two pictures: what the second one lacks appears where it is pressed.</summary>
public class FindLevelBehavior0 : LevelBehavior
{
    const float BlinkOn = 0.2f, Blink = 0.4f, HintLength = 3;

    /// <summary>The spots of both pictures lie below these, in the same order.</summary>
    public Transform Item, Target;
    [NotStored] public List<SpriteRenderer> Items = new(), Targets = new();
    [NotStored] public int findCount;
    [NotStored] public bool showHint;
    [NotStored] public float timer, timer2;

    /// <summary>Whether found spots are marked, and a hint shows the others.</summary>
    protected virtual bool hasMarks => true;

    public override void Awake()
    {
        for (int i = 0; i < Item.childCount; i++)
        {
            Items.Add(Item.GetChild(i).GetComponent<SpriteRenderer>());
            Transform spot = Target.GetChild(i);
            // The id is the index shared by both lists, and leads OnTargetClick back to the pair.
            var click = spot.gameObject.AddComponent<ClickBehavior>();
            (click.id, click.CallBack) = (i, OnTargetClick);
            Targets.Add(spot.GetComponent<SpriteRenderer>());
            Targets[i].enabled = false;
        }
        EventManager.Instance.AddListener(EventDefine.SHOW_HINT, ShowHint);
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        EventManager.Instance.RemoveListener(EventDefine.SHOW_HINT, ShowHint);
    }

    public void ShowHint() => showHint = true;

    public void OnTargetClick(GameObject target)
    {
        int i = target.GetComponent<ClickBehavior>().id;
        // A second press on a found spot must not raise findCount, or the level would be solved
        // with spots still hidden.
        if (Targets[i].enabled) return;
        Targets[i].enabled = true;
        GameMgr.I.PlaySound(false, "Click", 0);
        if (hasMarks)
        {
            Mark(Items[i], true);
            Mark(Targets[i], true);
        }
        if (++findCount == Targets.Count) Solve();
    }

    public override void Update()
    {
        if (!showHint || !hasMarks) return;
        timer += Clock.deltaTime;
        timer2 += Clock.deltaTime;
        // timer2 measures the whole hint, timer a single blink: marks show at 0.1 seconds, are
        // dark at 0.3 and start over from 0.4. Once 3 seconds are reached, this last pass hides
        // them.
        bool over = timer2 >= HintLength;
        // Found spots are skipped, so their marks stay on during and after a hint.
        foreach (SpriteRenderer spot in Targets)
            if (!spot.enabled) Mark(spot, !over && timer < BlinkOn);
        if (timer >= Blink) timer = 0;
        if (over) (showHint, timer, timer2) = (false, 0, 0);
    }

    static void Mark(SpriteRenderer spot, bool shows)
    {
        // A spot without a "Done" child is simply passed over.
        if (spot.transform.Find("Done").Exists(out Transform mark)) mark.gameObject.SetActive(shows);
    }
}
