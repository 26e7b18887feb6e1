using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace YebEscapeAscension;

/// <summary>Somebody hangs on a handle. One stroke is its way, past all that saws, stabs and burns.</summary>
public class YebEscapeAscensionEnter : BattleEntry<YebEscapeAscensionEnter>
{
    const int TipText = 30710001;

    /// <summary>The hint of levels with zones where nobody may draw.</summary>
    public static string tips1 = "红线为不可画线区域，画线时请避开";

    bool mIsSuccess => isWon;

    protected override string template => GameDefine.PREFAB_GAME;
    protected override IBattle battle => WorldManager.Instance;

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // The client puts these back.
        Physics.SetLayersTouch(GameDefine.LAYER_ROLE, GameDefine.LAYER_HANDLE, false);
        // Limbs lie before each other in the plane where all happens, and would burst apart.
        Physics.SetLayersTouch(GameDefine.LAYER_ROLE, GameDefine.LAYER_ROLE, false);
        Quality.shadowDistance = 80;
        Quality.antiAliasing = 8;
        this.loader = loader;
        LoadTexts("yebescapeascension", () => tips1 = TinyLang.Get(TipText));
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        string path = string.Format(GameDefine.PREFAB_LEVEL, levelId);
        LoadAssets(assets =>
        {
            if (assets[path] is not GameObject level)
            {
                RefuseLevel();
                return;
            }
            Copy(level, Vector3.zero, Rotation.identity, gameObj.transform.Find("World"));
            Persist(gameObj);
            gameObj.GetComponentInChildren<WorldManager>().InitBattle(levelId);
            state = GAME_STATE.PLAYING;
        }, path);
    }

    public override void Reset()
    {
        if (state != GAME_STATE.FINISH || !mIsSuccess) base.Reset();
    }

    public void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Success");
        End(true);
    }
}
