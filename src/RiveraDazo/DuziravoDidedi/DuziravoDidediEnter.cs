using RiveraDazo.Kits.Teleport;
using vusk;

namespace DuziravoDidedi;

/// <summary>A hero in a toy town: throw the knife over the wall, tap, and be where it is.</summary>
public class DuziravoDidediEnter : TeleportEntry<DuziravoDidediEnter>
{
    public GameDataDemo originData = new();

    protected override string template => "riveradazo/duziravodidedi/prefab/npc/levelbase.prefab";

    /// <summary>The guide's words in the client's language.</summary>
    public string throwTip { get => tips1; set => tips1 = value; }
    public string jumpTip { get => tips2; set => tips2 = value; }

    protected override void Begin()
    {
        if (levelId < 1 || levelId > gameObj.GetComponentInChildren<GameManager>().levelList.Count)
        {
            RefuseLevel();
            return;
        }
        gameObj.GetComponent<LevelEnter>().Init(levelId, LevelCommands());
        state = GAME_STATE.PLAYING;
    }
}
