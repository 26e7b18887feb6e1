using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A flat object that may have a twin in space.</summary>
public class PhysicObject2D : VorqMono
{
    // Kept: nothing in the game raises them.
    public BoundEvent onDestro = new(), onCamRayHit = new(), onCamRayDrag = new();
}
