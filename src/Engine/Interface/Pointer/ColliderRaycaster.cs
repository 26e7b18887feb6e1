using System.Collections.Generic;

namespace Engine;

/// <summary>Lets the pointer reach colliders through the camera on its object, behind all canvas elements.</summary>
[Requires(typeof(Camera))]
public class ColliderRaycaster : Raycaster
{
    public override Camera eventCamera => GetComponent<Camera>();

    public override void Raycast(PointerEvent e, List<PointerHit> into) { }
}
