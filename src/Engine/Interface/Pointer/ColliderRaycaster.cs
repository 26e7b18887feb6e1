/*
 * Casts a ray from the camera through the pointer and appends a hit for each collider it meets, in
 * layers that both the camera and eventMask include. Solid hits are taken as Physics reports them.
 * Flat ones are looked up along the ray's course in the xy plane, then tested at the point where
 * the ray crosses their object's z.
 */
namespace Engine;

/// <summary>Lets the pointer reach colliders through the camera on its object, behind all canvas elements.</summary>
[Requires(typeof(Camera))]
public class ColliderRaycaster : Raycaster
{
    const int Most = 64;

    /// <summary>
    /// Both buffers are shared by all instances and overwritten by each cast; only entries below
    /// the returned count belong to it.
    /// </summary>
    static readonly RayHit[] solid = new RayHit[Most];
    static readonly RayHit2D[] flat = new RayHit2D[Most];

    /// <summary>Objects of other layers are passed over.</summary>
    public LayerMask eventMask = -1;

    Camera _camera;

    public override Camera eventCamera => _camera != null ? _camera : _camera = GetComponent<Camera>();

    public override void Raycast(PointerEvent e, List<PointerHit> into)
    {
        Camera camera = eventCamera;
        if (!CanvasView.Shows(e.position, camera)) return;
        Ray ray = camera.ScreenPointToRay(e.position);
        float length = camera.farClipPlane - camera.nearClipPlane;
        int layers = camera.cullingMask & eventMask;
        int count = Physics.RaycastAll(ray, solid, length, layers);
        for (int i = 0; i < count; i++) Add(solid[i].gameObject, solid[i].distance, solid[i].point, solid[i].normal);

        // A ray without z never crosses from one z to another, and the distance below divides by
        // it.
        if (ray.direction.z == 0) return;
        Vector2 way = new(ray.direction.x, ray.direction.y);
        // The length shrinks with the flattened direction: for direction (0.6, 0, 0.8) and length
        // 100 the search covers 60 in the plane.
        count = Physics2D.RaycastAll((Vector2)ray.origin, way, flat, way.magnitude * length, layers);
        for (int i = 0; i < count; i++)
        {
            // Flat colliders are met where the ray crosses the plane of their object.
            float distance = (flat[i].transform.position.z - ray.origin.z) / ray.direction.z;
            Vector3 point = ray.GetPoint(distance);
            if (distance >= 0 && distance <= length && flat[i].collider.Contains(point)) Add(flat[i].gameObject, distance, point, Vector3.back);
        }

        void Add(GameObject o, float distance, Vector3 point, Vector3 normal) => into.Add(new PointerHit
        {
            gameObject = o, raycaster = this, distance = distance, screenPosition = e.position, index = into.Count,
            worldPosition = point, worldNormal = normal,
        });
    }
}
