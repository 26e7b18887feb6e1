/*
 * Lets scripts read and set vectors and colours as separate numbers. Getters go through Split,
 * which takes a vector apart into three out values, and setters build the vector or colour and
 * hand it to the engine's object. The class keeps nothing between calls. Only IsActiveNavAgent
 * accepts a missing object; the other methods use the object they are given without a test.
 */
namespace ruvezuzezir;

/// <summary>Small steps for scripts, in plain numbers, so that they need not build vectors and colours.</summary>
public static class LuaApiHelper
{
    /// <summary>
    /// The axis by its number, with X as 0 and Y as 1.
    /// </summary>
    const int Z = 2;

    public static void GetTransformForwardXYZ(Transform trans, out float x, out float y, out float z) => Split(trans.forward, out x, out y, out z);
    public static void GetTransformPositionXYZ(Transform trans, out float x, out float y, out float z) => Split(trans.position, out x, out y, out z);
    public static void SetTransformPositionXYZ(Transform trans, float x, float y, float z) => trans.position = new Vector3(x, y, z);
    /// <summary>
    /// Takes over place and rotation in the world, but not the scale.
    /// </summary>
    public static void SetTransformByTransform(Transform trans, Transform target) => trans.SetPose(target.position, target.rotation);
    public static void SetTransformPositionByTransform(Transform trans, Transform target) => trans.position = target.position;

    /// <summary>Moves it along its own axes at once; for ten seconds it then drifts to 10 on its parent's Z axis.</summary>
    public static void TransletTransformXYZ(Transform trans, float x, float y, float z)
    {
        trans.TweenLocalPositionAxis(Z, 10, 10);
        trans.Translate(x, y, z);
    }

    /// <summary>
    /// World moves it along the world's axes, and any other value along its own. No drift is
    /// started, unlike in TransletTransformXYZ.
    /// </summary>
    public static void TransletTransformXYZSpace(Transform trans, float x, float y, float z, Space space) => trans.Translate(x, y, z, space == Space.World);

    /// <summary>
    /// Writes what it finds into the caller's array, so one array can serve many calls; only its
    /// first colliderCount entries belong to this call.
    /// </summary>
    public static void SetOverlapSphereNonAlloc(float x, float y, float z, float radius, Collider[] result, int layerMask, out int colliderCount) =>
        colliderCount = Physics.Overlap(Probe.Sphere(new Vector3(x, y, z), radius), result, layerMask);

    public static void SetDestinationXYZ(NavigationAgent nma, float x, float y, float z) => nma.SetDestination(new Vector3(x, y, z));
    public static void ClosestPointXYZ(Collider collider, Transform trans, out float ox, out float oy, out float oz) => Split(collider.ClosestPoint(trans.position), out ox, out oy, out oz);
    /// <summary>
    /// Multiplies the present scale, so repeated calls build up: a scale of 1 becomes 2 after a
    /// size of 2, and 6 after a further 3.
    /// </summary>
    public static void MulLocalScale(Transform trans, float size) => trans.localScale *= size;
    /// <summary>
    /// The null test stands first, so that a missing agent gives false instead of an error.
    /// </summary>
    public static bool IsActiveNavAgent(NavigationAgent nma) => nma != null && nma.isOnMesh;
    /// <summary>
    /// Alpha becomes 1 whatever it was, so a label that was fading is fully visible again.
    /// </summary>
    public static void SetTextColorRGB(Label text, float r, float g, float b) => text.color = new Color(r, g, b, 1);
    /// <summary>
    /// Makes a new block at each call; a script can keep it and pass it to the two methods below.
    /// </summary>
    public static void GetRenderProertyBlock(out MaterialBlock block) => block = new MaterialBlock();

    public static void SetRenderPropertiesFloat(Renderer render, MaterialBlock block, string propertie, float value)
    {
        // The block must hold the value before the renderer is given it. The caller's own block is
        // changed, so values set in it earlier go along.
        block.SetFloat(propertie, value);
        render.SetBlock(block);
    }

    public static void SetRenderPropertiesColor(Renderer render, MaterialBlock block, string propertie, Color value)
    {
        block.SetColor(propertie, value);
        render.SetBlock(block);
    }

    public static void SetTransformLocalScale(Transform trans, float sizeX, float sizeY, float sizeZ) => trans.localScale = new Vector3(sizeX, sizeY, sizeZ);
    public static void GetTransformLocalScale(Transform trans, out float x, out float y, out float z) => Split(trans.localScale, out x, out y, out z);
    public static void SetParent(Transform trans, Transform parent) => trans.SetParent(parent);

    static void Split(Vector3 v, out float x, out float y, out float z) => (x, y, z) = (v.x, v.y, v.z);
}
