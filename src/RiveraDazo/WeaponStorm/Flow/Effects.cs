namespace WeaponStormEnter;

/// <summary>What is heard and seen beside the blows themselves.</summary>
public static class Effects
{
    /// <summary>A sword joins the ring: the more there are, the higher it sounds.</summary>
    public static void Join(Vector3 at, int count) => Play("FX_Join", at, 0.6f).GetComponent<SoundSource>().pitch = 1 + 0.04f * Math.Min(count, 25);

    public static void Caught(Vector3 at) => Play("FX_Caught", at, 2.5f);
    public static void Fall(Vector3 at) => Play("FX_Fall", at, 2);
    public static void Win(Vector3 at) => Play("FX_Win", at, 3);
    public static void Gate(Vector3 at) => Play("FX_Gate", at, 1.5f);

    static GameObject Play(string name, Vector3 at, float seconds) => PlayFxProxy.Instance.PlayFx(name, at, seconds);
}
