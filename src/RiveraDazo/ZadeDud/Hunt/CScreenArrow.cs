using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>Points from the edge of the screen to what is not on it. Its canvas counts in pixels, from the lower left.</summary>
public class CScreenArrow : VorqMono
{
    public Transform target;
    public Canvas canvas;

    /// <summary>Points up when it is not turned.</summary>
    public Rectangle arrow;
    public Rectangle TipTrans;

    static Camera eye => Managers.cameras.mainCam;

    public void SetTarget(Transform t) => target = t;

    public override void Update()
    {
        if (target == null) return;
        bool isSeen = IsInScreen();
        transform.localScale = isSeen ? Vector3.zero : Vector3.one;
        if (isSeen) return;
        Vector3 place = eye.WorldToScreenPoint(target.position);
        TipTrans.position = GetTipPosInRect(place, GetRectInCanvas());
        if (arrow != null) arrow.eulerAngles = GetArrowEuler(new Vector3(place.x, place.y, 0));
    }

    public bool IsInScreen()
    {
        Vector3 view = eye.WorldToViewportPoint(target.position), way = (target.position - eye.transform.position).normalized;
        return Vector3.Dot(way, eye.transform.forward) > 0 && view.x is > 0 and < 1 && view.y is > 0 and < 1;
    }

    /// <summary>Where the marker's middle may be.</summary>
    public Rect GetRectInCanvas()
    {
        Vector2 size = TipTrans.rect.size;
        return new Rect(size / 2, ((Rectangle)canvas.transform).rect.size - size);
    }

    public Vector2 GetTipPosInRect(Vector2 pos, Rect rect) => new(Math.Clamp(pos.x, rect.xMin, rect.xMax), Math.Clamp(pos.y, rect.yMin, rect.yMax));

    public Vector3 GetArrowEuler(Vector3 targetPos)
    {
        float before = arrow.eulerAngles.z, turn = MathF.Atan2(targetPos.y - arrow.position.y, targetPos.x - arrow.position.x) * Maths.ToDegrees - 90 - before;
        return new Vector3(0, 0, (turn > 180 ? turn - 360 : turn) + before);
    }
}
