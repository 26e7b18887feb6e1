namespace FlexyRing;

/// <summary>Where a finger takes hold of a stuck end to pull it back.</summary>
public class DragBox : Component
{
    public bool isHead;

    /// <summary>A finger may take hold. Otherwise it is in no other end's way.</summary>
    public bool isDrag { get; set { field = value; GetComponent<Collider>().enabled = value; } }

    /// <summary>Where the pointer was pressed, on the screen.</summary>
    public Vector3 oldPosition;

    /// <summary>Where it was last, in the world, as far away as the box.</summary>
    public Vector3 oldDragPos;

    public Ring ring;

    /// <summary>The hint for this end.</summary>
    public GameObject dragFinger;

    /// <summary>Shows that there is something to pull.</summary>
    public GameObject grip;

    /// <summary>A second touch on a pin must not disturb the end that just snaps away.</summary>
    bool isReady => isDrag && !ring.isEnble && !ring.isReturning;

    public override void Start() => ring = GetComponentInParent<Ring>();

    public override void Update() => grip.SetActive(isReady);

    /// <summary>This is the end to pull, if it is stuck.</summary>
    public void Call()
    {
        if (!isReady) return;
        Tweens.Stop(transform, jumpToEnd: true);
        transform.PunchScale(Vector3.one * 1.6f, 0.8f, 4);
    }

    public override void OnMouseDown()
    {
        if (!isReady) return;
        oldPosition = Input.mousePosition;
        oldDragPos = Pointed();
    }

    public override void OnMouseDrag()
    {
        // The band follows at its own pace, however fast the finger is.
        const float Nearest = 0.05f, Along = 0.5f, Step = 0.008f;
        if (!isReady) return;
        Vector3 pointed = Pointed(), moved = pointed - oldDragPos;
        oldDragPos = pointed;
        // A quick finger waits at the pin until the band is there.
        if (moved.magnitude < 0.001f) moved = pointed - transform.position;
        if (Vector3.Distance(pointed, transform.position) <= Nearest) return;
        // Above 0 towards the head.
        float along = Vector3.Dot(moved.normalized, (ring.dragBoxHead.position - ring.dragBoxEnd.position).normalized);
        if (Math.Abs(along) <= Along) return;
        ring.RingDragDeformUpdate(isHead, along > 0 == isHead ? -Step : Step);
    }

    public override void OnMouseUp()
    {
        if (!isReady) return;
        if (IsPulledHome()) ring.Return(isHead);
        else ring.DragMouseUpUpdate(isHead);
    }

    /// <summary>The finger has come as far as the pin, or further, wherever the band is by now.</summary>
    bool IsPulledHome()
    {
        const float Near = 0.17f;
        Vector3 home = ring.transform.TransformPoint(isHead ? ring.headPos : ring.endPos);
        return Vector3.Dot(Pointed() - home, ring.Inwards(isHead ? E_HeadOrEnd.Head : E_HeadOrEnd.End)) < Near;
    }

    Vector3 Pointed()
    {
        Camera camera = RingBehaviourLogic.Instance.m_camera;
        Vector3 pointer = Input.mousePosition;
        return camera.ScreenToWorldPoint(new Vector3(pointer.x, pointer.y, camera.WorldToScreenPoint(transform.position).z));
    }
}
