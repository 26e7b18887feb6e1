namespace CutPicture;

/// <summary>Answers each stroke: a cut throws crumbs; at any other the picture shakes its head, and a hand shows how to cut.</summary>
public class StrokeAnswer : Component
{
    const int Crumbs = 14;

    public SplitInput input;
    public ParticleSystem crumbs;
    public GameObject help;
    public SoundSource no;
    int cuts;
    Tween shaking;

    static SpiltManager manager => SpiltManager.instance;

    public override void LateUpdate()
    {
        if (!Input.GetMouseButtonUp(0)) return;
        if (input.lineCount > cuts) Crumble();
        else if (cuts < manager.cutCount) Refuse();
        cuts = input.lineCount;
    }

    /// <summary>To both sides, from all of the line.</summary>
    void Crumble()
    {
        Vector3 from = input.cam.ScreenToWorldPoint(input.from), to = input.cam.ScreenToWorldPoint(input.to);
        Transform place = crumbs.transform;
        place.position = new Vector3((from.x + to.x) / 2, (from.y + to.y) / 2, place.position.z);
        foreach (Vector3 side in new[] { manager.normal, -manager.normal })
        {
            place.rotation = Rotation.LookRotation(side, Vector3.forward);
            crumbs.Emit(Crumbs);
        }
    }

    void Refuse()
    {
        shaking?.Stop(jumpToEnd: true);
        shaking = manager.meshObjParent.TweenLocalPositionAxis(0, 0.1f, 0.05f).Loop(6, backAndForth: true);
        no.Play();
        help.SetActive(true);
    }
}
