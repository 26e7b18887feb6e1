namespace DovoriDozezoriEnter;

/// <summary>On the game's root: hands level and client to the parts that ask for them.</summary>
public class DovoriDozezoriLevelEnter : Component
{
    /// <summary>From here on the game plays without lessons.</summary>
    const int NoLesson = 5;

    public void Init(int levelId, Dictionary<string, Action> table)
    {
        ScenesInfo.instance.lv_Id = levelId;
        // The board comes some frames later.
        GroundInfo.instance.ShowSeason(levelId);
        AppData data = AppData.instance;
        data.lv_Id = levelId;
        data.teaching = levelId is 1 or 2 ? levelId : NoLesson;
        (App.instance.closeCb, App.instance.resetCb) = (table["Close"], table["Reset"]);
    }
}
