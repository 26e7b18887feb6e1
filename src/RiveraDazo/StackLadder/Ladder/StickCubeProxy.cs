/*
 * Keeps one piece in each leg at the same length and place, both taken from the ObjectPool.
 * RollerStickProxy owns the list of blocks and calls AddLength and RemoveHieght on its last one.
 * These call back to it to begin a new block or to drop the last entry, so they must not be called
 * on a block in the middle: the wrong entry would leave the list.
 */
namespace StackLadderEnter;

/// <summary>A block of the ladder: the same piece in both legs.</summary>
public class StickCubeProxy
{
    public int index;
    public RollerStickProxy stickProxy;
    public GameObject stickCubeL, stickCubeR;

    /// <summary>As a part of a whole block.</summary>
    public float curLength, maxLength = 1;

    public StickCubeProxy(RollerStickProxy stickProxy, int index, GameObject left, GameObject right, float length)
    {
        (this.stickProxy, this.index, stickCubeL, stickCubeR) = (stickProxy, index, left, right);
        // Hang reads stickProxy and index, so both are set before it.
        Hang(left, stickProxy.stickL);
        Hang(right, stickProxy.stickR);
        SetLength(length);
    }

    void Hang(GameObject model, Transform leg)
    {
        model.transform.SetParent(leg, false);
        // A pooled piece may have been thrown off earlier, so its physics is switched off before
        // it hangs in the leg.
        SetPhysical(model, false);
        // Blocks hang downwards from the top: with a scale of 1.8, index 2 sits at y -3.6.
        model.transform.SetLocalPose(new Vector3(0, -stickProxy.stickCubeModelScaleY * index, 0), Rotation.identity);
        model.SetActive(true);
    }

    static void SetPhysical(GameObject model, bool physical)
    {
        model.GetComponent<Body>().isKinematic = !physical;
        model.GetComponent<Collider>().enabled = physical;
    }

    public void SetLength(float value)
    {
        // What goes beyond a full block is lost, not handed on: 0.9 plus 0.3 gives 1, and the next
        // block begins at 0.
        curLength = Maths.Clamp01(value);
        stickCubeL.transform.localScale = stickCubeR.transform.localScale = new Vector3(1, curLength, 1);
    }

    /// <param name="canAdd">A full block begins the next one.</param>
    public void AddLength(float value, bool canAdd, bool delay)
    {
        SetLength(curLength + value);
        if (canAdd && value > 0 && curLength >= maxLength) stickProxy.AddStickCube(0);
        // Only shrinking removes an empty block; one just begun at length 0 stays.
        if (value >= 0 || curLength > 0) return;
        Remove(delay);
        stickProxy.RemoveLastStickCube();
    }

    /// <summary>(The name is fixed.)</summary>
    public void RemoveHieght(float value, bool delay)
    {
        float rest = curLength - value;
        // A value larger than the block takes just this block; RemoveStackHeight carries the
        // remainder to the next.
        if (rest <= 0)
        {
            Remove(delay);
            stickProxy.RemoveLastStickCube();
            return;
        }
        // Taking 0.4 from a full block throws off a loose 0.4 on each side and leaves 0.6 hanging.
        AddOffsetCube(value);
        SetLength(rest);
    }

    /// <param name="delay">The pieces fly off, and lie about until the next run.</param>
    public void Remove(bool delay)
    {
        int push = ToolMgr.Instance.RangeWithMax(5, 9);
        foreach ((GameObject model, Vector3 way) in new[] { (stickCubeL, Vector3.left), (stickCubeR, Vector3.right) })
        {
            ObjectPool.Instance.Reclaim(model, delay);
            if (delay) Throw(model, way * push);
        }
    }

    static void Throw(GameObject model, Vector3 push)
    {
        // A kinematic body ignores forces, so physics has to be on before the push.
        SetPhysical(model, true);
        model.GetComponent<Body>().AddForce(push, ForceMode.Impulse);
    }

    /// <summary>Loose pieces of a length fly off.</summary>
    public void AddOffsetCube(float length)
    {
        foreach ((GameObject model, Vector3 way) in new[] { (stickCubeL, Vector3.left), (stickCubeR, Vector3.right) })
        {
            GameObject loose = ObjectPool.Instance.GetObj("StackRoller/" + stickProxy.stickCubeName);
            // The loose piece takes the world pose of the hanging one, as it has no leg for a
            // parent here.
            loose.transform.SetPose(model.transform.position, model.transform.rotation);
            loose.transform.localScale = new Vector3(1, length, 1);
            loose.SetActive(true);
            Throw(loose, way * ToolMgr.Instance.RangeWithMax(5, 9));
            ObjectPool.Instance.Reclaim(loose, true);
        }
    }
}
