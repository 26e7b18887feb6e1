/*
 * Turns a screen point into hits on the graphics registered with a canvas. Raycast first makes
 * sure that there are graphics and that the camera shows the point, then lets Find collect those
 * under it in falling depth. It drops graphics turned away or behind the ray's start and appends
 * the rest to the caller's list. With a null camera, as for an overlay, the view direction is
 * plain forward and the distance 0.
 */
namespace Engine;

/// <summary>Lets the pointer reach the graphics of the canvas on its object.</summary>
[Requires(typeof(Canvas))]
public class CanvasRaycaster : Raycaster
{
    /// <summary>
    /// Shared by all instances; Raycast fills it through Find and empties it before returning.
    /// </summary>
    static readonly List<Graphic> found = new();

    /// <summary>Graphics that are seen from behind are not hit.</summary>
    public bool ignoreReversed = true;

    Canvas _canvas;

    public Canvas canvas => _canvas != null ? _canvas : _canvas = GetComponent<Canvas>();

    public override Camera eventCamera => canvas == null || canvas.isOverlay ? null
        : canvas.worldCamera != null ? canvas.worldCamera : Camera.main;

    /// <summary>As overlays are drawn: by layer, then by order.</summary>
    public override int sortOrderPriority => canvas.isOverlay ? (canvas.sortingLayerID << 16) + canvas.sortingOrder : base.sortOrderPriority;
    public override int renderOrderPriority => canvas.isOverlay ? canvas.renderOrder : base.renderOrderPriority;

    public override void Raycast(PointerEvent e, List<PointerHit> into)
    {
        if (canvas == null || canvas.registered.Count == 0) return;
        Camera camera = eventCamera;
        if (!CanvasView.Shows(e.position, camera)) return;
        Find(canvas.registered, camera, e.position, found);
        Ray ray = CanvasView.Ray(e.position, camera);
        Vector3 sight = camera is null ? Vector3.forward : camera.transform.forward;
        foreach (Graphic graphic in found)
        {
            Transform t = graphic.transform;
            Vector3 forward = t.forward;
            // The product is positive when the graphic faces along the view; one seen exactly
            // edge-on gives 0 and is dropped too.
            if (ignoreReversed && Vector3.Dot(forward, sight) <= 0) continue;
            // Distance along the ray to the graphic's plane: a ray from z 0 straight along z meets
            // a plane at z 10 after 10 / 1 = 10.
            float distance = camera is null ? 0 : Vector3.Dot(forward, t.position - ray.origin) / Vector3.Dot(forward, ray.direction);
            // The negated form also drops NaN, which 0 / 0 gives when the ray lies within the
            // plane; a plain test for less than 0 would let it through.
            if (!(distance >= 0)) continue;
            into.Add(new PointerHit
            {
                gameObject = graphic.gameObject, raycaster = this, distance = distance, screenPosition = e.position, index = into.Count,
                depth = graphic.depth, sortingLayer = canvas.sortingCanvas.sortingLayerID, sortingOrder = canvas.sortingCanvas.sortingOrder,
                worldPosition = ray.GetPoint(distance), worldNormal = -forward,
            });
        }
        found.Clear();
    }

    /// <summary>Those of a canvas's graphics that lie under a screen point, the top one first.</summary>
    public static void Find(IReadOnlyList<Graphic> graphics, Camera camera, Vector2 position, List<Graphic> into)
    {
        into.Clear();
        for (int i = 0; i < graphics.Count; i++)
        {
            Graphic graphic = graphics[i];
            if (!graphic.raycastTarget || graphic.depth < 0 || graphic.culled || !graphic.rectangle.Contains(position, camera)) continue;
            if (!CanvasView.InReach(graphic.transform.position, camera) || !graphic.Raycast(position, camera)) continue;
            // Inserting in place keeps the deepest value first: with 5 and 3 in the list, a 4
            // moves past the 3 and lands between them. Equal depths keep their order from the
            // canvas.
            int at = into.Count;
            while (at > 0 && into[at - 1].depth < graphic.depth) at--;
            into.Insert(at, graphic);
        }
    }
}
