using RiveraDazo.Kits;
using vusk;

namespace DovoriDozezoriEnter;

/// <summary>Swipe: the assassin dashes to the next wall and strikes whoever he passes; keep out of the red cones.</summary>
public class DovoriDozezoriEnter : GameEntry<DovoriDozezoriEnter>
{
    /// <summary>Carried by what templates place outside the root.</summary>
    const string Outside = "place";

    protected override string template => "riveradazo/dovoridozezori/scenes/game.prefab";
    protected override object[] Result(bool won) => won ? [true, 100] : [false, false, 0];

    protected override void Begin()
    {
        if (levelId < 1)
        {
            RefuseLevel();
            return;
        }
        gameObj.GetComponent<DovoriDozezoriLevelEnter>().Init(levelId, Commands());
        state = GAME_STATE.PLAYING;
    }

    public void Finish()
    {
        Log.Info("Finish -Success");
        End(true);
    }

    /// <summary>What the card says to who gave up: the fallen guards.</summary>
    public override void Fail()
    {
        if (ScenesInfo.instance != null) (reached, goal) = (ScenesInfo.instance.killEnemyNum, ScenesInfo.instance.allKillEnemyNum);
        base.Fail();
    }

    public override void Close()
    {
        if (gameObj != null)
        {
            DestroyNow(gameObj);
            foreach (GameObject thing in GameObject.FindAllWithTag(Outside)) DestroyNow(thing);
        }
        base.Close();
    }
}
