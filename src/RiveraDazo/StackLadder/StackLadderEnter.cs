using RiveraDazo.Kits.Launch;

namespace StackLadderEnter;

/// <summary>A ladder on two wheels rolls over an abyss: drag sideways to spread its legs until both wheels run on rails.</summary>
public class StackLadderEnter : LaunchEntry<StackLadderEnter, Launch>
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

    protected override void Restart()
    {
        // In the frame of its opening there is nothing to begin anew.
        if (gameObj != null && gameObj.GetComponent<Launch>().isInit) BattleCtrl.Instance.Restart();
    }

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }
}
