/*
 * Ties the board to the surrounding game: Begin fetches the assets, loads the map sheets and
 * starts the level, Restart sets the board up anew, and Win reports that it is done. Other classes
 * reach it through Instance, for sprites and the count of moves.
 */
using RiveraDazo.Kits;
using UI.SceneUIExtendMini;
using vusk;

namespace BrushStrokeEnter;

/// <summary>A sliding brush has to paint every cell of a board.</summary>
public class BrushStrokeEnter : GameEntry<BrushStrokeEnter>
{
    /// <summary>What the player is to do.</summary>
    public string task = "";

    SpriteAtlas atlas;
    LevelEnter levelEnter;
    SerializableSet configSet;

    protected override string template => "riveradazo/brushstroke/prefab/levelcomponents/minigame.prefab";

    protected override void Begin()
    {
        levelEnter = gameObj.GetComponent<LevelEnter>();
        var items = gameObj.GetComponent<ScrollRectItem>();
        configSet = (SerializableSet)items.Get("SerializableSet");
        atlas = (SpriteAtlas)items.Get("BsAtlas");
        // The sheets outlive a single game, so they are loaded only while the dictionary is empty;
        // loading again would add the same ids twice.
        if (MapSheet.GetDictionary().Count == 0) Deserializer.Deserialize(configSet);
        // Has to precede Restart, which looks the level up without a check.
        if (!MapSheet.GetDictionary().ContainsKey((uint)levelId))
        {
            RefuseLevel();
            return;
        }
        Restart();
        state = GAME_STATE.PLAYING;
    }

    protected override void Restart()
    {
        if (levelEnter != null) levelEnter.Init(levelId, null, MapSheet.Get((uint)levelId).Maps);
    }

    protected override object[] Result(bool won) => won ? [true, 100] : [false, 51];

    public void Win()
    {
        Log.Info("Win");
        End(true);
    }

    public override void Close()
    {
        atlas = null;
        base.Close();
    }

    /// <summary>
    /// Gives null once Close has dropped the atlas.
    /// </summary>
    public Sprite GetSprite(string name) => atlas == null ? null : atlas.GetSprite(name);
}
