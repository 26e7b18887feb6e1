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

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // One step a frame, or he passes a trap between two.
        Clock.fixedDeltaTime = 1 / 60f;
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        if (levelId < 1 || levelId > MainNewLayer.Scenes * MainNewLayer.Levels)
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
