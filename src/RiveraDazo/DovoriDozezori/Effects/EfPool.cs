namespace DovoriDozezoriEnter;

/// <summary>Makes what flashes, rises and bursts, by number.</summary>
public partial class EfPool : Factory<EfPool, EfItem>
{
    public Vector3 startV0, scaleV3 = Vector3.one;
    public Rotation qu0 = Rotation.identity, qu180 = Rotation.Euler(-180, 0, 0), qu17 = Rotation.Euler(-49, 370, -104);
    public Vector3 startV17 = new(0, 0, 0.85f);
    public Rotation qu1 = Rotation.Euler(0, 40, 0);

    /// <param name="bloodNum">The number it shows, or the damage it does.</param>
    /// <param name="addBloodNum">Shown as a gain.</param>
    public GameObject CreateItem(int index, Vector3 position, Transform target = null, int bloodNum = 0, bool addBloodNum = false)
    {
        // Below the pool, if nowhere else: all of the game ends with its root.
        GameObject made = Copy(itemPrefab[index], target == null ? transform : target);
        Transform place = made.transform;
        place.localScale = scaleV3;
        place.SetPose(position, index == 12 ? qu180 : qu0);
        if (index is 1 or 4 or 5) place.localPosition = startV0;
        // Numbers look at the camera, as what holds them.
        if (index is 4 or 5) place.localRotation = qu0;
        if (index == 1) place.localRotation = qu1;
        if (index == 17) place.SetLocalPose(startV17, qu17);
        made.GetComponent<EfItem>().Init(index, bloodNum, addBloodNum);
        return made;
    }
}
