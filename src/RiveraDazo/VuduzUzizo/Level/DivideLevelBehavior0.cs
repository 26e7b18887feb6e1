using System.Collections;

namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One straight cut has to make two pieces of about the same size.</summary>
public class DivideLevelBehavior0 : LevelBehavior
{
    const int Steps = 20;

    public GameObject line, mainItem;

    /// <summary>Show what to do, until the first press.</summary>
    public GameObject hand, hint;

    /// <summary>The knife at the start of the line.</summary>
    public GameObject cut;
    public Label textLeft, textRight;

    /// <summary>Two places that the cut has to part; may be left out.</summary>
    public List<Transform> apart = new();

    /// <summary>Of the thing to cut; x and y are its middle.</summary>
    [NotStored] public Rect rect;
    [NotStored] public Vector3 start, end;

    /// <summary>The shares are being counted up: no other cut.</summary>
    [NotStored] public bool onUpdateText;

    RunningTask count;

    /// <summary>A press during the count begins no cut, however long it is held.</summary>
    bool isDrawing;

    public override void Start()
    {
        Bounds box = mainItem.GetComponent<BoxCollider2D>().bounds;
        rect = new Rect(box.center.x, box.center.y, box.size.x, box.size.y);
        base.Start();
    }

    void ShowTexts(bool shown)
    {
        textLeft.gameObject.SetActive(shown);
        textRight.gameObject.SetActive(shown);
    }

    public override void OnMouseDown()
    {
        if (onUpdateText) return;
        isDrawing = true;
        if (hint != null) hint.SetActive(false);
        if (hand != null) hand.SetActive(false);
        start = end = LineControll.pointer;
        Utilities2D.VectorStretch(start, end, line.transform, LineControll.LineLength);
        line.SetActive(true);
        line.GetComponent<SpriteRenderer>().maskInteraction = MaskInteraction.None;
        cut.transform.position = start;
        cut.SetActive(true);
        ShowTexts(false);
    }

    public override void OnMouseDrag()
    {
        if (!isDrawing) return;
        end = LineControll.pointer;
        Utilities2D.VectorStretch(start, end, line.transform, LineControll.LineLength);
        cut.transform.eulerAngles = line.transform.eulerAngles + new Vector3(0, 0, 180);
    }

    public override void OnMouseUp()
    {
        if (!isDrawing) return;
        isDrawing = false;
        cut.SetActive(false);
        int share = (int)MathF.Floor(Utilities2D.DividedRectArea(out _, rect, start, end) / (rect.width * rect.height) * 100);
        if (share == 0)
        {
            line.SetActive(false);
            return;
        }
        ShowTexts(true);
        onUpdateText = true;
        StopTask(count);
        count = StartTask(CountUp(share));
        SwitchPanel(false);
    }

    IEnumerator CountUp(int share)
    {
        float leftStep = share / (float)Steps, rightStep = (100 - share) / (float)Steps, leftSum = 0, rightSum = 0;
        int left = 0, right = 0;
        for (int i = 0; i < Steps; i++)
        {
            leftSum += leftStep;
            rightSum += rightStep;
            (left, right) = ((int)leftSum, (int)rightSum);
            // A cut that is nearly in the middle looks as if it were.
            left += (right - left) / 4;
            right -= (right - left) / 4;
            Show(left, right);
            yield return Wait.Seconds(0.05f);
        }
        if (left + right <= 99) right++;
        Show(left, right);
        if (Math.Abs(left - right) < 7 && (apart.Count < 2 || SideOf(apart[0]) * SideOf(apart[1]) < 0))
        {
            transform.Find("MainItem").gameObject.SetActive(false);
            transform.Find("DividedItem").gameObject.SetActive(true);
            Solve();
            yield break;
        }
        GameMgr.I.PlayErrorX(false, mainItem.transform.position, 1, true, () =>
        {
            // The level may have gone while the mark was there.
            if (this == null) return;
            onUpdateText = false;
            ShowTexts(false);
            line.SetActive(false);
            SwitchPanel(true);
        });
    }

    /// <returns>Below 0 on one side of the cut, above it on the other.</returns>
    float SideOf(Transform place)
    {
        Vector3 cut = end - start, way = place.position - start;
        return cut.x * way.y - cut.y * way.x;
    }

    void Show(int left, int right) => (textLeft.text, textRight.text) = (left + "%", right + "%");

    public override void OnDestroy()
    {
        StopTask(count);
        // After a right cut it is still off.
        SwitchPanel(true);
        base.OnDestroy();
    }
}
