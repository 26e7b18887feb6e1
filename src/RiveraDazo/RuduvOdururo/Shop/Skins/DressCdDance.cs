namespace RuduvOdururoEnter;

/// <summary>Lets a model of a skin dance now and then.</summary>
public class DressCdDance : Component
{
    public Animator ani, ani_Child;
    public float timer, cd;

    public override void OnEnable() => timer = 0;

    public override void Start()
    {
        ani = GetComponent<Animator>();
        ani_Child = Companion(transform);
        cd = AppData.Instance.dressDanceCd;
    }

    public override void Update()
    {
        if (timer < cd)
        {
            timer += Clock.deltaTime;
            return;
        }
        ani.Play("winner0");
        if (ani_Child != null) ani_Child.Play("winner0");
        timer = 0;
    }

    /// <summary>Some skins have somebody with them: the third child moves, too.</summary>
    internal static Animator Companion(Transform model) => model.childCount > 2 ? model.GetChild(2).GetComponent<Animator>() : null;
}
