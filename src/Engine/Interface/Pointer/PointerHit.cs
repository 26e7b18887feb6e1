namespace Engine;

/// <summary>One thing under a pointer.</summary>
public struct PointerHit
{
    public GameObject gameObject;
    public Raycaster raycaster;

    /// <summary>Along the ray of the camera; 0 on overlay canvases.</summary>
    public float distance;
    public Vector2 screenPosition;

    /// <summary>Its place in the list when it was added.</summary>
    public float index;
    public int depth, sortingLayer, sortingOrder;
    public Vector3 worldPosition, worldNormal;
    public int displayIndex;

    public readonly bool isValid => gameObject != null && raycaster != null;
}
