namespace SwordCutRun;

static class Placing
{
    /// <summary>A copy of a template below a node, in its own size, whatever place the template has.</summary>
    public static GameObject PutBelow(this GameObject prefab, Transform node, Vector3 place = default, float lean = 0)
    {
        GameObject copy = Copy(prefab, node);
        copy.transform.SetLocalPose(place, Rotation.Euler(new Vector3(0, 0, lean)));
        copy.transform.localScale = Vector3.one;
        return copy;
    }
}
