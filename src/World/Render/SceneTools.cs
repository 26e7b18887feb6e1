/// <summary>What scripts ask and set in scenes.</summary>
[ScriptSlots]
public class SceneTools
{
    /// <returns>1 when the point is near enough on the ground and in front of the camera, else 0.</returns>
    public static int IsInCameraView(float targetX, float targetY, float targetZ, int checkDistance, float backZ, Camera camera)
    {
        Vector3 eye = camera.transform.position;
        float x = targetX - eye.x, z = targetZ - eye.z;
        if (x * x + z * z > checkDistance * checkDistance) return 0;
        return camera.WorldToViewportPoint(new Vector3(targetX, targetY, targetZ)).z >= backZ ? 1 : 0;
    }

    /// <summary>Says which baked light belongs to a template's copy, or to one of its children.</summary>
    /// <param name="childIndex">−1: the copy itself.</param>
    /// <param name="isAdditive">The number counts from the light maps that are loaded already.</param>
    public static void SetPrefabLightmapData(Transform trans, int childIndex, int lightmapIndex, float offsetX, float offsetY, float offsetZ, float offsetW, bool isAdditive)
    {
        if (childIndex < -1 || childIndex >= trans.childCount) return;
        var renderer = (childIndex == -1 ? trans : trans.GetChild(childIndex)).GetComponent<MeshRenderer>();
        if (renderer == null) return;
        renderer.lightmapIndex = lightmapIndex + (isAdditive ? Surroundings.lightmaps.Count : 0);
        renderer.lightmapScaleOffset = new Vector4(offsetX, offsetY, offsetZ, offsetW);
    }

    /// <summary>Nothing is to be done: this engine finds a thing's light without such a net.</summary>
    public static void TetrahedralizeAsync() { }
}
