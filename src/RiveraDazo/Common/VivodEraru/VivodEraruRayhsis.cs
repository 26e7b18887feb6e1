namespace VivodEraru;

/// <summary>Finds the flat block under a point of the screen.</summary>
public class VivodEraruRayhsis : Component
{
    public LayerMask _layer;
    public Camera sceneCamera;

    /// <param name="v">Its z is the distance from the camera.</param>
    public RayHit2D GetHit(Vector3 v) => Physics2D.Raycast(sceneCamera.ScreenToWorldPoint(v), Vector2.zero, 10, _layer);
}
