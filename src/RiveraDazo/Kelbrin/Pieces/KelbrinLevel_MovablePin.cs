using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A pin that slides along a track, as far as the finger leads it.</summary>
public class KelbrinLevel_MovablePin : KelbrinLevel_Base
{
    /// <summary>The ends of the track, in the pin's own space.</summary>
    public Vector2 pointMin, pointMax;

    /// <summary>So far the bar reaches while it stands at the track's start.</summary>
    public Vector2 pointTo;

    /// <summary>The share of the way that a second would cover.</summary>
    public float lerpSmoother = 10;
    public UI3D[] ui3dArr = [];

    /// <summary>Where on the track it should be, and is: 0 to 1.</summary>
    [NotStored] public float targetPercent, curPercent;
    public Transform trackTran, piviotTran, pinTran, leftTran, rightTran;

    public Vector2 offset => pointMax - pointMin;

    Vector3 start => transform.TransformPoint(pointMin);

    Vector3 track
    {
        get
        {
            Vector3 way = transform.TransformPoint(pointMax) - start;
            return new Vector3(way.x, way.y, 0);
        }
    }

    /// <summary>It has been moved as far as it goes; a bridge may be back since.</summary>
    internal bool wasAtEnd { get; private set; }

    public override void Start() => VorqGame.RegisterOnAsyncInited(() =>
    {
        foreach (UI3D handle in ui3dArr)
        {
            handle.onDrag.AddListener(OnPointerPress);
            handle.ToUI();
        }
    });

    public override void OnDisable() { foreach (UI3D handle in ui3dArr) if (handle != null) handle.ToParent(); }

    /// <summary>Each frame, as long as a finger holds a handle.</summary>
    public void OnPointerPress(PointerEvent obj)
    {
        // The handles stand before the level. At depth 0 there is no hit.
        float depth = obj.pressHit.worldPosition.z;
        if (!VorqGame.Running || depth == 0 || track.sqrMagnitude == 0) return;
        // A quick finger is soon beside its handle, and over nothing or something else.
        Ray sight = VorqGame.Instance.mainCam.ScreenPointToRay(obj.position);
        Vector3 finger = sight.GetPoint((depth - sight.origin.z) / sight.direction.z);
        targetPercent = Maths.Clamp01(Vector2.Dot(finger - start, track) / track.sqrMagnitude);
    }

    /// <summary>Back to the track's start, at once.</summary>
    public void SetAsZero()
    {
        targetPercent = curPercent = 0;
        wasAtEnd = false;
        (Vector3 pivot, Vector3 bar) = Places();
        piviotTran.position = pivot;
        pinTran.position = bar;
    }

    (Vector3 pivot, Vector3 bar) Places()
    {
        Vector3 pivot = start + track * curPercent;
        return (pivot, pivot + (transform.TransformPoint(pointTo) - start) / 2);
    }

    public override void LateUpdate()
    {
        curPercent = Maths.Lerp(curPercent, targetPercent, Clock.deltaTime * lerpSmoother);
        wasAtEnd |= targetPercent > 0.95f;
    }

    public override void FixedUpdate()
    {
        (Vector3 pivot, Vector3 bar) = Places();
        piviotTran.position = pivot;
        // A body takes along what lies on it.
        if (pinTran.TryGetComponent(out Body2D body)) body.MoveTo(bar);
        else pinTran.position = bar;
    }

    /// <summary>Lays its parts out.</summary>
    public void UpdateView()
    {
        BarLayout.Place(trackTran, transform, (pointMin + pointMax) / 2, offset, 0.1f);
        trackTran.localScale = new Vector3(offset.magnitude, 1.5f, 0.3f);
        Vector2 bar = pointTo - pointMin;
        BarLayout.Place(piviotTran, transform, pointMin, bar);
        BarLayout.Place(pinTran, transform, pointMin, bar);
        pinTran.localScale = BarLayout.Bar(bar.magnitude);
        (Vector3 pivot, Vector3 middle) = Places();
        piviotTran.position = pivot;
        pinTran.position = middle;
        foreach ((Transform cap, Vector2 end) in new[] { (leftTran, pointMin), (rightTran, pointMax) })
        {
            cap.localPosition = new Vector3(end.x, end.y, 0.4f);
            cap.localEulerAngles = new Vector3(90 - BarLayout.Angle(offset), 90, 90);
        }
    }
}
