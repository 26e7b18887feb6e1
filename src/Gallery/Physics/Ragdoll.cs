/*
 * Builds a figure from boxes and lets it tumble down a flight of steps. Start calls Limb from the
 * hip outwards, since each limb needs the body of its parent for the joint. Once all are joined, a
 * push on the hip sets the whole figure moving.
 */
namespace Gallery;

/// <summary>A figure held together by ragdoll joints falls down some steps.</summary>
public sealed class Ragdoll : Demo
{
    public Body hip { get; private set; }

    public override void Start()
    {
        Stage.Light(new Vector3(3, 5, -9), new Vector3(-2, 1.8f, 0));
        Stage.Box("floor", "grey", new Vector3(0, -0.5f, 0), new Vector3(30, 1, 30));
        // The steps rise to the left, each standing on the floor: the first is 0.5 high, the last
        // 2.5.
        for (int i = 0; i < 5; i++) Stage.Box("step " + i, "brown", new Vector3(-1.5f + i * -0.8f, 0.25f + i * 0.25f, 0), new Vector3(0.8f, 0.5f + i * 0.5f, 5));

        hip = Limb("hip", "blue", new Vector3(-3.2f, 4.2f, 0), new Vector3(0.5f, 0.35f, 0.3f), null, default, default);
        Body chest = Limb("chest", "red", new Vector3(-3.2f, 4.75f, 0), new Vector3(0.6f, 0.6f, 0.35f), hip, new Vector3(0, -0.5f, 0), Vector3.up);
        Limb("head", "orange", new Vector3(-3.2f, 5.35f, 0), Vector3.one * 0.45f, chest, new Vector3(0, -0.55f, 0), Vector3.up);
        // The side mirrors the limbs: for 1 the arm is at x = -2.55 with its anchor at -0.5, for
        // -1 it is at -3.85 with 0.5.
        foreach (int side in new[] { -1, 1 })
        {
            Body arm = Limb("arm", "orange", new Vector3(-3.2f + side * 0.65f, 4.95f, 0), new Vector3(0.6f, 0.18f, 0.18f), chest, new Vector3(-side * 0.5f, 0, 0), Vector3.right * side);
            Limb("hand", "orange", new Vector3(-3.2f + side * 1.25f, 4.95f, 0), new Vector3(0.55f, 0.16f, 0.16f), arm, new Vector3(-side * 0.5f, 0, 0), Vector3.right * side);
            Body thigh = Limb("thigh", "blue", new Vector3(-3.2f + side * 0.17f, 3.75f, 0), new Vector3(0.22f, 0.6f, 0.22f), hip, new Vector3(0, 0.5f, 0), Vector3.down);
            Limb("shin", "blue", new Vector3(-3.2f + side * 0.17f, 3.1f, 0), new Vector3(0.2f, 0.6f, 0.2f), thigh, new Vector3(0, 0.5f, 0), Vector3.down);
        }
        // Only the hip gets a speed; the joints pull the rest along.
        hip.velocity = new Vector3(3, 1, 0);
    }

    /// <summary>
    /// Anchor is the end of the limb that faces its parent, and axis points away from the parent
    /// along the limb, as with the thigh: anchor up, axis down.
    /// </summary>
    static Body Limb(string name, string color, Vector3 at, Vector3 size, Body parent, Vector3 anchor, Vector3 axis)
    {
        Body limb = Stage.Box(name, color, at, size).AddComponent<Body>();
        limb.angularDrag = 1;
        // The hip is the root and gets no joint, so its anchor and axis are not used.
        if (parent == null) return limb;
        var joint = limb.gameObject.AddComponent<RagdollJoint>();
        joint.connectedBody = parent;
        joint.anchor = anchor;
        joint.axis = axis;
        joint.swing = 55;
        return limb;
    }
}
