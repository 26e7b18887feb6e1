using Ostrel.Script;
using RiveraDazo.Kits.Launch;

namespace StackLadderEnter;

/// <summary>A ladder on two wheels rolls over an abyss: drag sideways to spread its legs until both wheels run on rails.</summary>
public class StackLadderEnter : LaunchEntry<StackLadderEnter, Launch>, IGoesBack
{
    /// <summary>Texts in the player's language behind their English wording: "Item=Wheels;Max=Full". The client gives them.</summary>
    public string words = "";

    protected override string template => "riveradazo/stackladder/prefab/levelcomponents/minigame.prefab";

    protected override object[] Result(bool won) => won ? [true, true, 100] : [false, false, 0];

    protected override void Begin()
    {
        base.Begin();
        RefLanguage.Take(words);
        // Every number from 1 up has a road.
        if (levelId < 1) RefuseLevel();
    }

    /// <summary>The level's road can't be built.</summary>
    public void Refuse() => RefuseLevel();

    /// <summary>In the frame of the opening the managers do not run yet.</summary>
    bool isRunning => gameObj != null && gameObj.GetComponent<Launch>().isInit;

    /// <summary>Closes the skin room.</summary>
    public bool GoBack()
    {
        if (!isRunning || !SkinWindow.Instance.hasOpen) return false;
        SkinWindow.Instance.CloseWindow();
        return true;
    }

    protected override void Restart()
    {
        if (isRunning) BattleCtrl.Instance.Restart();
    }

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }
}
