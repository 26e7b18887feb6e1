namespace vuskDaroRavuve.Scripts;

/// <summary>The scene in which the crops of a level are brought in. Kept: nothing in the game shows it.</summary>
public class JieSuanContent : Component
{
    public static JieSuanContent Instance;

    public TimelineDirector anim3d;

    /// <summary>Seconds after which the scene stands still.</summary>
    public float part3Time = 8;

    // Kept for the templates that fill them.
    public GameObject carCrop, louDouCropEff, louDouCropEff2, buildingSkin;
    public TimelineDirector playableDirector;
    public BoundEvent onClose = new();

    public override void Awake() => Instance = this;

    public void StartAnim()
    {
        gameObject.SetActive(true);
        anim3d.speed = 1;
        anim3d.Play();
        CoroutineHelper.Instance.Delay(part3Time, () => anim3d.speed = 0);
    }

    /// <summary>Kept: all barns look alike.</summary>
    public void ChangeBuilding(int cropBarnLv) { }
}
