namespace RuduvOdururoEnter;

/// <summary>Shows the model of the chosen gun, of all that it holds.</summary>
public abstract class GunStand<T> : MonoSingleton<T> where T : Component
{
    /// <summary>One for each gun.</summary>
    public List<GameObject> gun_L = new();

    /// <summary>Their parent.</summary>
    public Transform gunTrs;

    public override void Awake()
    {
        base.Awake();
        Outfit.Take(gunTrs, LayerId.UIPlayer, gun_L);
    }

    public override void Start() => SelectTank(AppData.Instance.curTank);

    /// <param name="level">From 1.</param>
    public void SelectTank(int level) => GunStand.Show(gun_L, level);

    public void Hide() => Outfit.Hold(gun_L, 0);
}

static class GunStand
{
    public static void Show(List<GameObject> guns, int level)
    {
        Outfit.Hold(guns, level);
        if (level >= 1 && level <= guns.Count) AppData.Instance.nowPlayerID = level - 1;
    }
}
