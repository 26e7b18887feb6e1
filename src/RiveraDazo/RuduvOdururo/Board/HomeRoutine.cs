using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>What belongs to coming home: the board lies there as it was left, boosts go on, and lessons and rewards come when it is time for them.</summary>
public class HomeRoutine : Component
{
    bool wasHome, isTaught;

    /// <summary>The player's level for which he was rewarded.</summary>
    int rank;

    /// <summary>The gun whose picture has the star.</summary>
    int marked;

    /// <summary>The board whose income is known; each change makes a new list.</summary>
    List<int> counted;

    static MainLayer home => MainLayer._instance;

    public override void OnEnable()
    {
        isTaught = false;
        home.anima.Play("MainInAnima");
        StartTask(Arrive());
    }

    IEnumerator Arrive()
    {
        // The board wakes after its layer.
        yield return null;
        if (!wasHome) AirportManager.Instance.LoadAirportInfo();
        UIManager.Instance.ShowDlg<TopDlg>(null);
        AppData.Instance.BeginDay();
        home.CheckMask();
        home.ShowAirportManager();
        home.QuickRate();
        if (wasHome) yield break;
        wasHome = true;
        rank = UpgradeDlg.rewarded;
        yield return home.IShowDlgOrder();
    }

    public override void OnDisable() => UIManager.Instance.HideDlg<TopDlg>(false);

    public override void Update()
    {
        if (!wasHome) return;
        TeachMerging();
        if (marked != AppData.Instance.curTank)
        {
            marked = AppData.Instance.curTank;
            home.FreshTake();
            AirportMainView.Instance.airPortRotate.SelectPlane(marked);
        }
        CountIncome();
        List<Box> boxes = AirportManager.Instance.layoutBox.boxes;
        // First one sees the guns become one.
        if (IsShown(MergeDlg._instance) || boxes.Exists(b => b.isMerging)) return;
        // One level after the other: each has a reward of its own.
        if (AppData.Instance.playerLevel == rank) boxes[0].HidePartic();
        if (AppData.Instance.playerLevel == rank || IsShown(UIManager.Instance.GetDlg<UpgradeDlg>(0, false))) return;
        rank++;
        UIManager.Instance.ShowDlg<UpgradeDlg>(null);
    }

    /// <summary>Prizes and offers are worth some minutes of income; a beginner's are not empty.</summary>
    void CountIncome()
    {
        AppData data = AppData.Instance;
        if (counted == data.airIds) return;
        counted = data.airIds;
        home.OfflineCoin();
        data.averageProfit = Math.Max(data.averageProfit, 1);
    }

    static bool IsShown(BaseDlg dialog) => dialog != null && dialog.gameObject.activeInHierarchy;

    void TeachMerging()
    {
        if (isTaught || !BaseGuide.IsDone(GuideId.BuyTankBtn) || BaseGuide.IsDone(GuideId.SynthesisTank)) return;
        List<Box> boxes = AirportManager.Instance.layoutBox.boxes;
        if (boxes[0].GetId() != boxes[1].GetId() || boxes[0].GetId() < 1) return;
        isTaught = true;
        EventManager.Instance.TriggerEvent<object>(EventKey.GuideSynthesisTank, GuideId.BuyTankBtn);
    }
}
