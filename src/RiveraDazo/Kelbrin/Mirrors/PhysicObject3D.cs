/*
 * Copies the flat object's active state, pose and scale at each physics step, and returns itself
 * through VorqGame once p2d is null, as after Physic3DWorldMgr.Remove.
 */
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>The twin in space of a flat object: it goes where that one goes.</summary>
public class PhysicObject3D : VorqMono
{
    public Collider col;
    public Vector3 offset;
    public PhysicObject2D p2d;
    [NotStored] public Physic3DWorldMgr worldMgr;

    public override void Start()
    {
        tag = "Respawn";
        if (col == null) col = GetComponent<Collider>();
    }

    public override void FixedUpdate()
    {
        if (p2d == null)
        {
            p2d = null;
            VorqGame.ReturnObject(gameObject);
            return;
        }
        Transform flat = p2d.transform;
        if (gameObject.activeSelf != p2d.gameObject.activeSelf) gameObject.SetActive(p2d.gameObject.activeSelf);
        transform.SetPose(flat.position + offset, flat.rotation);
        // Counts one parent only: a parent's 2 times its own 0.5 gives 1, whatever scales lie
        // further up.
        transform.localScale = flat.parent == null ? flat.localScale : Vector3.Scale(flat.parent.localScale, flat.localScale);
    }
}
