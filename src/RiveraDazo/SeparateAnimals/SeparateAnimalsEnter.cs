using RiveraDazo.Kits;
using vusk;

namespace SeparateAnimals;

/// <summary>One stroke becomes a rope, which is pulled tight between hunters and prey.</summary>
public class SeparateAnimalsEnter : GameEntry<SeparateAnimalsEnter>
{
    /// <summary>Two layers that do, or do not, touch while the game is open.</summary>
    public class CollisionItem
    {
        public readonly int a, b;

        /// <summary>Whether they passed through each other before.</summary>
        public readonly bool oldVal;

        public CollisionItem(int a, int b, bool newVal)
        {
            (this.a, this.b) = (a, b);
            oldVal = !Physics2D.LayersTouch(a, b);
            Physics2D.SetLayersTouch(a, b, !newVal);
        }

        public void Reset() => Physics2D.SetLayersTouch(a, b, !oldVal);
    }

    public readonly List<CollisionItem> mIgnoreLayerList = new();
    public LevelEnter curLevelEnter;

    protected override string template => "riveradazo/separateanimals/prefab/levelcomponents/levelbase.prefab";
    protected override object[] Result(bool won) => won ? [true, 100] : [false, 51];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // One that was not closed must not take its own settings for the client's.
        RestoreLayers();
        Separate(GameLayer.Line, GameLayer.Line);
        Separate(GameLayer.DrawHit, GameLayer.Attack);
        Separate(GameLayer.DrawHit, GameLayer.Defense);
        Separate(GameLayer.DrawHit, GameLayer.Line);
        base.Open(levelId, loader, messager);
    }

    void Separate(string a, string b) => mIgnoreLayerList.Add(new CollisionItem(Layers.Number(a), Layers.Number(b), true));

    void RestoreLayers()
    {
        foreach (CollisionItem item in mIgnoreLayerList) item.Reset();
        mIgnoreLayerList.Clear();
    }

    protected override void Begin()
    {
        curLevelEnter = gameObj.GetComponent<LevelEnter>();
        state = GAME_STATE.PLAYING;
        curLevelEnter.StartLoad(levelId);
    }

    /// <summary>There is no such level.</summary>
    public void Refuse() => RefuseLevel();

    protected override void Restart()
    {
        if (curLevelEnter != null) curLevelEnter.ReSet();
    }

    public void Success()
    {
        Log.Info("Finish -Success");
        End(true);
    }

    public override void Fail()
    {
        // A countdown that went on would tell of another result.
        if (curLevelEnter != null) curLevelEnter.StopRound();
        base.Fail();
    }

    public override void Close()
    {
        RestoreLayers();
        base.Close();
    }
}
