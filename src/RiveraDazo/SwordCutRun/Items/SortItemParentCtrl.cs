namespace SwordCutRun;

/// <summary>A fan: items one behind the other, each leaning further than the one before.</summary>
public class SortItemParentCtrl : Component
{
    public int initCount = 5;

    /// <summary>The outermost lean so far, in degrees.</summary>
    public float maxRot = 40;

    /// <summary>Metres from item to item.</summary>
    public float disZ = 2;

    public override void Awake()
    {
        for (int i = 0; i < initCount; i++)
        {
            // A single one stands upright.
            float angle = initCount > 1 ? maxRot * 2 / (initCount - 1) * i - maxRot : 0;
            GameMgr.Instance.itemPrefab1.PutBelow(transform, new Vector3(0, 0, disZ * i), angle);
        }
    }
}
