using RiveraDazo.Kits;
using vusk;

namespace TransRun;

/// <summary>Transforming run: a race against three rivals, in which one becomes a car, a boat or a plane, as the road wants it.</summary>
public class TransRunEnter : BattleEntry<TransRunEnter>
{
    /// <summary>Metres; the road is seen farther than most games look.</summary>
    const float ShadowDistance = 80;

    /// <summary>Seconds. Everybody moves in physics steps: one for each picture, or the road stutters.</summary>
    public const float Step = 1 / 60f;

    /// <summary>The client's, while the game is open.</summary>
    float mShadowDistance;

    protected override string template => GameDefine.PREFAB_GAME;
    protected override IBattle battle => WorldManager.Instance;

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // One that opens over itself keeps what the client had.
        if (state == GAME_STATE.NONE) mShadowDistance = Quality.shadowDistance;
        Quality.shadowDistance = ShadowDistance;
        Clock.fixedDeltaTime = Step;
        base.Open(levelId, loader, messager);
    }

    protected override void Load() => LoadAssets(loaded => Loaded(loaded[template]), template);

    protected override void Begin()
    {
        Persist(gameObj);
        if (StaticPool.Get<LevelStatic>().GetByKey(levelId) is null)
        {
            RefuseLevel();
            return;
        }
        gameObj.GetComponentInChildren<WorldManager>().InitBattle(levelId);
        state = GAME_STATE.PLAYING;
    }

    public void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        Enter(GAME_STATE.FINISH, "Success");
        End(true);
    }

    public override void Close()
    {
        if (state != GAME_STATE.NONE) Quality.shadowDistance = mShadowDistance;
        base.Close();
    }
}
