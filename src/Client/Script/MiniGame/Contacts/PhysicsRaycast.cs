/*
 * Hands a ray test with all its arguments on to Physics, as an instance method of a component.
 */
namespace vusk.MiniGameBase;

/// <summary>A ray test for scripts.</summary>
public class PhysicsRaycast : Component
{
    public bool Raycast(Vector3 origin, Vector3 direction, out RayHit hitInfo, float maxDistance, int layerMask, bool queryTriggerInteraction) =>
        Physics.Raycast(origin, direction, out hitInfo, maxDistance, layerMask, queryTriggerInteraction);
}
