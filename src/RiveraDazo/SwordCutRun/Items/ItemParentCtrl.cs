namespace SwordCutRun;

/// <summary>A swinging stack of items.</summary>
public class ItemParentCtrl : Component
{
    /// <summary>Places in the stack; what stands at the bottom takes the first one.</summary>
    public int initCount;

    public bool isRotate;
    public GameObject bottomPrefab;

    /// <summary>Degrees a physics step.</summary>
    public float rotSpeed = 0.35f;

    /// <summary>Degrees each way.</summary>
    public float maxRot = 30;

    /// <summary>Metres from item to item.</summary>
    public float disY = 1.25f;

    public EnumItemType itemType = EnumItemType.kItem1;

    Sway sway;

    public override void Awake()
    {
        InitCreateItems();
        sway = Sway.From(transform, rotSpeed);
    }

    public void InitCreateItems()
    {
        GameObject prefab = itemType == EnumItemType.kItem1 ? GameMgr.Instance.itemPrefab1 : GameMgr.Instance.itemPrefab2;
        for (int i = bottomPrefab != null ? 1 : 0; i < initCount; i++) prefab.PutBelow(transform, new Vector3(0, disY * i, 0));
    }

    public override void FixedUpdate()
    {
        if (isRotate) sway.Step(transform, maxRot, rotSpeed);
    }
}
