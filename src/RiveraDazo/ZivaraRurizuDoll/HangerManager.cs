using System.Collections;

namespace ZivaraRurizuDollMiniGame;

public class HangerManager : RiveraDazo.Kits.ZivaraRurizu.HangerManager
{
    /// <summary>Where the last hanger was made.</summary>
    public static Vector3 Hight;

    RunningTask refreshing;

    internal Hanger hanger => (Hanger)curHanger;

    public override RiveraDazo.Kits.ZivaraRurizu.Hanger InstantiateNewHanger(int ID, float x, float y, float z)
    {
        Hight = new Vector3(x, y, z);
        return base.InstantiateNewHanger(ID, x, y, z);
    }

    public void OpenDoll()
    {
        int ropes = ((RopeManager)RopeManager.instance).GetRopeCount();
        if (ropes > 3) hanger.OpenDoll();
        else if (ropes > 1) hanger.OpenOnceDoll();
    }

    /// <summary>A level that comes in between takes the place of the one before.</summary>
    internal void Refresh(Action finish)
    {
        refreshing?.Stop();
        refreshing = StartTask(RefreshHanger(finish));
    }

    public IEnumerator RefreshHanger(Action finish)
    {
        // An empty level is ready at once.
        if (hanger == null)
        {
            finish?.Invoke();
            yield break;
        }
        while (hanger == null || hanger.man == null || hanger.woman == null) yield return null;
        OpenDoll();
        ((RopeManager)RopeManager.instance).ResetNutCoroutine(finish);
    }
}
