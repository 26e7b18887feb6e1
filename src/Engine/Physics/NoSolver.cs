/*
 * Meets ISolver without simulating anything: notices change nothing, and no pair still touches.
 */
using System.Collections.Generic;
namespace Engine;
sealed class NoSolver : ISolver
{
    public void Rebuilt(ColliderEntry entry) { }
    public void Left(ColliderEntry entry) { }
    public void RulesChanged(ColliderEntry entry) { }
    public bool StillTouches(TouchingPair touch) => false;
    /// <summary>
    /// Leaves the caller's list as it was, without clearing it.
    /// </summary>
    public void ReadPoints(TouchingPair touch, List<ContactPoint> into) { }
}
