namespace WeaponStormEnter;

/// <summary>What is heard and seen beside the blows themselves.</summary>
public static class Effects
{
    /// <summary>A sword joins the ring: the more there are, the higher it sounds.</summary>
    public static void Join(Vector3 at, int count) => Play("FX_Join", at, 0.6f).GetComponent<SoundSource>().pitch = 1 + 0.04f * Math.Min(count, 25);

    public static void Caught(Vector3 at) => Play("FX_Caught", at, 2.5f);

    /// <summary>Dust at the edge, and a cloud far below that he falls into.</summary>
    public static void Fall(Transform hero) => Play("FX_Fall", hero.position, 2).transform.rotation = hero.rotation;

    /// <summary>Stones break off under his feet: the edge is near.</summary>
    public static void Crumble(Vector3 at) => Play("FX_Crumble", at, 0.8f);

    /// <summary>A hunter has seen the player.</summary>
    public static void Alarm(Transform hunter) => Play("FX_Alarm", hunter.position, 0.7f).transform.SetParent(hunter);

    /// <summary>A hunter is close. His blow comes a moment later, and misses who runs on.</summary>
    public static void Swipe(Vector3 at)
    {
        Play("FX_Swipe", at, 0.5f);
        BattleWindow.Instance.Warn();
    }

    public static void Win(Vector3 at) => Play("FX_Win", at, 3);
    public static void Gate(Vector3 at) => Play("FX_Gate", at, 1.5f);

    static GameObject Play(string name, Vector3 at, float seconds) => PlayFxProxy.Instance.PlayFx(name, at, seconds);
}
