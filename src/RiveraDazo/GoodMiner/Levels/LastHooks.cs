namespace GoodMiner;

/// <summary>Warns with each throw when few are left.</summary>
public class LastHooks : BaseMonoBehaviour
{
    const int Few = 3;

    public Transform sign;

    public override void Start() => AddEvent(typeof(EventConfig.RefreshHookCountEvent), _ => Warn());

    void Warn()
    {
        bool isLow = GI.Data.hookCount <= Few;
        GetComponent<Image>().color = Palette.Get(isLow ? "red-dark" : "brown-dark");
        if (isLow) sign.PunchScale(Vector3.one * 0.4f, 0.5f, 4);
    }
}
