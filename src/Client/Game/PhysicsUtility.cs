namespace Ostrel.Game;

/// <summary>Looks for what the player points at.</summary>
[ScriptSlots]
public static class PhysicsUtility
{
    const float Far = 100000;

    public static bool Raycast(Vector3 origin, Vector3 direction, float maxDistance, int layerMask, out RayHit hitInfo) =>
        Physics.Raycast(origin, direction, out hitInfo, maxDistance, layerMask);

    public static bool Linecast(Vector3 start, Vector3 end, int layerMask) => Physics.Linecast(start, end, out _, layerMask);

    /// <summary>How far the first thing is away, or -1.</summary>
    public static float RaycastDist(Vector3 origin, Vector3 direction, float maxDistance, int layerMask) =>
        Physics.Raycast(origin, direction, out RayHit hit, maxDistance, layerMask) ? hit.distance : -1;

    /// <summary>The point on the ground under a point of the screen, or zero.</summary>
    /// <param name="layer">Its number; -1 is the ground's own layer.</param>
    public static Vector3 ScreenPosToWorldPos(float screenPosX, float screenPosY, int layer)
    {
        if (layer == -1) layer = LayerMask.NameToLayer("Terrain");
        Camera camera = Camera.main;
        return camera != null && Physics.Raycast(camera.ScreenPointToRay(new Vector3(screenPosX, screenPosY, 0)), out RayHit hit, Far, 1 << layer) ? hit.point : Vector3.zero;
    }
}
