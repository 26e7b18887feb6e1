namespace GoodMiner;

/// <summary>Warns with each throw when few are left. Hooks of a level that is lost already drop to the ground.</summary>
public class LastHooks : BaseMonoBehaviour
{
    const int Few = 3;

    public Transform sign;
    public ParticleSystem dropped;

    public override void Start() => AddEvent(typeof(EventConfig.RefreshHookCountEvent), _ => Warn());

    void Warn()
    {
        bool isLow = GI.Data.hookCount <= Few, isLost = GI.Data.CurState == CurState.End;
        GetComponent<Image>().color = Palette.Get(isLow || isLost ? "red-dark" : "brown-dark");
        if (isLost) dropped.Emit(1);
        if (!isLow && !isLost) return;
        Tweens.Stop(sign, jumpToEnd: true);
        sign.PunchScale(Vector3.one * 0.4f, 0.5f, 4);
    }
}
