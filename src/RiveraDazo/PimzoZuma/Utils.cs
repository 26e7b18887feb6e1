using vuskPimzoZadiEnter;

namespace vuskPimzoZadiEnterHallimore;

/// <summary>The player's stock of boosters, by number: rain of bombs, bomb, all colours, colour changer, back.</summary>
public static class Utils
{
    const int AtFirst = 2;

    public static event Action<int> onBoosterNumberChanged;

    static string Key(int id) => "booster_" + id + "_number";

    public static int GetBoosterNumber(int id) => GamePrefs.GetInt(Key(id), AtFirst);
    public static void SetBoosterNumber(int id, int number) => GamePrefs.SetInt(Key(id), number);

    public static void ChangeBoosterNumber(int id, int delta)
    {
        SetBoosterNumber(id, GetBoosterNumber(id) + delta);
        onBoosterNumberChanged?.Invoke(id);
    }

    /// <summary>The hint of a level has been shown.</summary>
    public static void MarkTip(int level) => GamePrefs.SetBool("show_tip_level_" + level, true);

    public static bool IsNormalBall(Sphere ball) => ball.isNormal;
    public static bool IsSpecialBall(Sphere ball) => ball.type is Sphere.Type.MultiColor or Sphere.Type.Bomb or Sphere.Type.Color or Sphere.Type.Hidden;
}
