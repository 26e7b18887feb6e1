/*
 * Carries a pause flag, true by default, and two tips.
 */
namespace DazidAzu;

public class PauseGame(bool isPause = true, string tip1 = "", string tip2 = "")
{
    public bool IsPause = isPause;
    public string Tip1 = tip1, Tip2 = tip2;
}
