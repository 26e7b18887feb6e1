/// <summary>Switches things off that the camera does not see or that are too far away.</summary>
[ScriptSlots]
public class AutoHideObjs : Component
{
    public Camera camera;

    /// <summary>Its direct children are watched; may be none.</summary>
    public GameObject allObjRoot;
    /// <summary>
    /// Measured from the camera to the object's position, not to its nearest edge; exactly this
    /// distance still counts as near.
    /// </summary>
    public float hideDistance = 260;
    [NotStored] public Dictionary<GameObject, bool> dicAllCheckObjs = new();
    public List<GameObject> extendCheckObjs = new();
    [NotStored] public Plane[] planes;

    public override void Awake() => dicAllCheckObjs.Clear();

    public override void Update()
    {
        if (camera == null) return;
        // Taken anew in each frame before the loop, because Touches reads this field.
        planes = camera.GetFrustumPlanes();
        // The children are walked again only when the counts differ. Keys alone matter; the stored
        // true is not read here.
        if (allObjRoot != null && dicAllCheckObjs.Count != allObjRoot.transform.childCount)
            foreach (Transform child in allObjRoot.transform) dicAllCheckObjs[child.gameObject] = true;
        foreach (GameObject one in dicAllCheckObjs.Keys.Concat(extendCheckObjs))
            if (one != null) one.SetActive(Vector3.Distance(one.transform.position, camera.transform.position) <= hideDistance && IsInView(one));
    }

    bool IsInView(GameObject one)
    {
        // True includes parts that are switched off; without it, an object hidden here would never
        // be found in view again.
        foreach (MeshRenderer part in one.GetComponentsInChildren<MeshRenderer>(true))
            if (Touches(part.bounds)) return true;
        // An object with no MeshRenderer in or below it ends here too, and so is switched off.
        return false;
    }

    bool Touches(Bounds box)
    {
        foreach (Plane plane in planes)
        {
            Vector3 n = plane.normal, e = box.extents;
            // The sum is how far the box reaches along the plane's normal. With normal (1, 0, 0)
            // and extents (2, 1, 1) it is 2: a centre 3 behind the plane is outside, one 1 behind
            // still touches.
            if (plane.GetDistanceToPoint(box.center) < -(Math.Abs(n.x) * e.x + Math.Abs(n.y) * e.y + Math.Abs(n.z) * e.z)) return false;
        }
        return true;
    }
}
