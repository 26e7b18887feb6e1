using vusk;

namespace DedoDaDazu;

/// <summary>What the player has done for the hints of each level. It is kept only once it has been read.</summary>
public partial class DedoDaDazuEnter
{
    public GameData originData;
    public bool hadGetSeverData;

    /// <summary>The kept progress has come.</summary>
    public Action<GameData> OnGetData;

    /// <summary>Asks the client for the progress, and builds the level anew with it.</summary>
    public void GetDate() => NetGetter?.Invoke(gameType, text =>
    {
        try
        {
            originData = GameData.Read(text);
            OnGetData?.Invoke(originData);
            hadGetSeverData = true;
            // What is over stays so.
            if (state != GAME_STATE.FINISH) LoadAllPrefab();
            Log.Info("获取服务器数据成功");
        }
        catch (Exception e)
        {
            Log.Error("获取失败，msg=" + e);
        }
    });

    void KeepProgress()
    {
        if (gameObj == null) return;
        originData = GameManager.Instance.gameData;
        SaveData();
    }

    void SaveData()
    {
        if (hadGetSeverData) NetSetter?.Invoke(gameType, RecordJson.Write(originData), answer => Log.Info(answer == "0" ? "保存数据-设置成功" : "保存数据-设置失败"));
    }
}
