namespace RirizidOriduv;

/// <summary>A stick that appears where the finger touches.</summary>
public class VirtualInputMoveDirection : Component
{
    public Image touchBg, touchTracker;

    /// <summary>Shown until the first touch.</summary>
    public GameObject touchGuide;
    Rectangle touchTrackerRect;

    /// <summary>A share of the radius.</summary>
    public float deadZone = 0.2f;
    float limitRadius;
    Vector2 pointerDown_RecordPos;
    Canvas canvas;
    LevelEnter levelEnter;

    public override void Awake()
    {
        canvas = GetComponentInParent<Canvas>();
        touchTrackerRect = touchTracker.rectangle;
        levelEnter = GetComponentInParent<LevelEnter>();
    }

    public override void Start()
    {
        limitRadius = touchBg.rectangle.rect.width * 0.5f;
        ResetTrackerAlpha(0);
        // A thumb may have waited for the lift.
        EventSystem.GiveWaitingFinger(gameObject);
    }

    public void ResetTrackerAlpha(float alpha)
    {
        foreach (Image image in new[] { touchBg, touchTracker }) image.color = image.color with { a = alpha };
    }

    public void ResetTrackerPos() => touchBg.rectangle.anchoredPosition = touchTrackerRect.anchoredPosition = Vector2.zero;

    /// <summary>To the right and up; zero at rest.</summary>
    public Vector2 GetDirection() => touchTrackerRect.anchoredPosition.normalized;
    public float GetLenPercent() => touchTrackerRect.anchoredPosition.magnitude / limitRadius;

    public override void OnPointerDown(PointerEvent e)
    {
        if (levelEnter.isChooseing)
        {
            touchGuide.SetActive(false);
            ResetTrackerAlpha(1);
            levelEnter.chooseOver();
        }
        if (((Rectangle)transform).ScreenToLocal(e.position, canvas.worldCamera, out Vector2 place)) touchBg.transform.localPosition = place;
        pointerDown_RecordPos = e.position;
    }

    public override void OnDrag(PointerEvent e)
    {
        Vector2 way = (e.position - pointerDown_RecordPos) / canvas.scaleFactor;
        // In the middle the knob rests and nobody walks on: a thumb that comes back wants him to stop, and he is heard when he runs.
        touchTrackerRect.anchoredPosition = way.magnitude <= limitRadius * deadZone ? Vector2.zero : way.magnitude > limitRadius ? way.normalized * limitRadius : way;
    }

    public override void OnPointerUp(PointerEvent e) => ResetTrackerPos();
    public override void OnEndDrag(PointerEvent e) => ResetTrackerPos();
    public override void OnDisable() => ResetTrackerPos();
}
