namespace vuskDaroRavuve.Scripts;

/// <summary>Something to cut. Its tag says what kind it is.</summary>
public class Crop : Component
{
    /// <summary>Switches an effect off.</summary>
    public const float Off = -9999;

    public static string SUN_FLOWER_TAG = "SunFlower", BUFF_TAG = "Buff", SCARECROW_TAG = "Scarecrow";

    static int scissorLayer => Layers.Number("L14");

    [NotStored] public Collider myCollider;
    VisibleOrInvisible visibleOrInvisible;

    /// <summary>What a buff does: the cutter's width, seconds for the clock, a share of the speed more and less, and for how many seconds.</summary>
    public float scaleEffect = 1, addTime = 1, speedUp = 1, speedDown = 1, effectTime = 1;

    /// <summary>How far around a scarecrow stalks grow again.</summary>
    public float Radius = 3;

    /// <summary>When it is cut; stalks have neither.</summary>
    public GameObject burst;
    public SoundClip sound;

    /// <summary>What it has done, in a word.</summary>
    public string says = "";

    public bool isVisible => visibleOrInvisible.isVisible;

    public override void Awake()
    {
        myCollider = GetComponent<Collider>();
        myCollider.enabled = true;
        visibleOrInvisible = GetComponentInChildren<VisibleOrInvisible>(true);
    }

    /// <summary>Lets it be noticed that it is cut.</summary>
    public void Burst()
    {
        SoundManager.Instance.Start2DSound(sound);
        if (says != "") CsMessageManager.sendMessage(GameEvent.SHOW_TIP2, says);
        if (burst != null) Destroy(Copy(burst, transform.position + Vector3.up, Rotation.identity), 1);
    }

    /// <summary>One of the last: large enough to be seen, and to be caught in passing.</summary>
    public void StandOut()
    {
        transform.TweenScale(1.8f, 0.4f).Ease(Ease.BackOut);
        if (myCollider is BoxCollider box) box.size = new Vector3(0.7f, box.size.y, 0.7f);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.gameObject.layer != scissorLayer) return;
        ScissorShelf shelf = other.GetComponentInChildren<ScissorShelf>();
        if (shelf != null) shelf.Harvest(this, type);
    }

    CropType type => tag == SUN_FLOWER_TAG ? CropType.SunFlower : tag == BUFF_TAG ? CropType.BUFF : tag == SCARECROW_TAG ? CropType.SCARECROW : CropType.Normal;
}
