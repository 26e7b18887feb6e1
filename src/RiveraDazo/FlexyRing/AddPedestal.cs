/*
 * Measures a ring with rays along its right axis and places a drag box and a pin where they hit.
 * The boxes become children of the ring, the pins children of the ring's parent, so the pins do
 * not move along with it. A ray that hits nothing leaves its part out.
 */
namespace FlexyRing;

/// <summary>Gives a ring its two pins, and what a finger takes hold of.</summary>
public class AddPedestal : Component
{
    const float Inside = 0.04f;

    public void generateBox(GameObject needInsDragBox, GameObject needInsPedestal)
    {
        var ring = GetComponent<Ring>();
        ring.Cover();
        // The rays test only this layer, so rings that stay on Rings cannot be hit.
        gameObject.layer = Layers.Measured;
        Vector3 right = transform.right;
        if (Find(Inside, right, out Vector3 end))
        {
            ring.dragBoxHead = Box(needInsDragBox, "DragBoxHead", true, end);
            ring.headPos = ring.HeadPos;
        }
        if (Find(Inside, -right, out end))
        {
            ring.dragBoxEnd = Box(needInsDragBox, "DragBoxEnd", false, end);
            ring.endPos = ring.EndPos;
        }
        if (Find(Inside, right, out end)) ring.pedestalHead = Pin(needInsPedestal, "PedestalHead", true, end);
        if (Find(Inside * 2, -right, out end)) ring.pedestalEnd = Pin(needInsPedestal, "PedestalEnd", false, end);
        gameObject.layer = Layers.Rings;
    }

    /// <summary>From within the band to its inner side.</summary>
    bool Find(float offset, Vector3 way, out Vector3 end)
    {
        // The start is shifted against the right axis whichever way the ray goes: by 0.04, or by
        // 0.08 for the end pin.
        bool found = Physics.Raycast(transform.position - offset * transform.right, way, out RayHit hit, 100, 1 << Layers.Measured, triggers: false);
        end = hit.point;
        return found;
    }

    Transform Box(GameObject template, string name, bool isHead, Vector3 at)
    {
        GameObject box = Copy(template, at, Rotation.identity);
        box.name = name;
        box.GetComponent<DragBox>().isHead = isHead;
        box.transform.SetParent(transform);
        box.transform.localRotation = Rotation.identity;
        return box.transform;
    }

    Pedestal Pin(GameObject template, string name, bool isHead, Vector3 end)
    {
        const float Radius = 0.035f, Ground = -0.1f;
        // Moves the pin from the hit back towards the middle: with right along x and a hit at 0.5,
        // the head pin stands at 0.465.
        Vector3 at = end + Radius * (isHead ? -transform.right : transform.right);
        GameObject pin = Copy(template, new Vector3(at.x, Ground, at.z), Rotation.identity);
        pin.name = name;
        pin.transform.SetParent(transform.parent);
        var pedestal = pin.GetComponent<Pedestal>();
        (pedestal.ring, pedestal.isHead) = (GetComponent<Ring>(), isHead);
        return pedestal;
    }
}
