namespace vuskDaroRavuve.Scripts;

/// <summary>The cutter bar. Crops that it touches come to it.</summary>
public class ScissorShelf : Component
{
    /// <summary>By how much it is wider than its model.</summary>
    public float scissorNormalFactor = 1.2f;
    public static string SUN_FLOWER_TAG = "SunFlower";

    Role role;
    StepCtrl step;
    Scissor sissor;
    [NotStored] public BoxCollider boxCollider;

    public override void Awake()
    {
        boxCollider = GetComponent<BoxCollider>();
        boxCollider.isTrigger = false;
        sissor = GetComponentInChildren<Scissor>(true);
        transform.localScale = Vector3.Scale(transform.localScale, new Vector3(scissorNormalFactor, 1, 1));
    }

    public override void OnEnable()
    {
        role = GetComponentInParent<Role>();
        step = GetComponentInParent<StepCtrl>();
    }

    public void Harvest(Crop crop, CropType cropType)
    {
        // Elsewhere, as in the barn of harvesters, it only looks nice.
        if (step != null) step.Harvest(crop, role, sissor, cropType);
    }
}
