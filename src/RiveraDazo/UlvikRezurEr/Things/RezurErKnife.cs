/*
 * Hands the transform of whatever enters the trigger to RopeBreak of the rope found among its
 * parents, hinged or springy; things that belong to neither are ignored.
 */
using RiveraDazo.UlvikRezurEr.Vorrik.MonoFunc;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Cuts the ropes that touch it.</summary>
public class RezurErKnife : Component
{
    public VorqFunc_OnTriggerEnter2D knifeCol;

    public override void Start() => knifeCol.onTriggerEnter += other =>
    {
        if (other.GetComponentInParent<RezurErRope>().Exists(out RezurErRope rope)) rope.RopeBreak(other.transform);
        if (other.GetComponentInParent<RezurErSpringRope>().Exists(out RezurErSpringRope spring)) spring.RopeBreak(other.transform);
    };
}
