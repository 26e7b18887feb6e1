using System.Globalization;
using System.Text.Json.Nodes;

namespace RuduvOdururoEnter;

/// <summary>What the player owns and has reached. One record, read and changed by every part of the game.</summary>
/// <remarks>Times are whole seconds of <see cref="Utils.GetDateTime"/>; guns are counted from 1.</remarks>
[Serializable]
public partial class AppData
{
    /// <summary>Other games keep other fields under "AppData".</summary>
    const string Key = "RuduvOdururo.AppData", RatesKey = "RuduvOdururo.CoinRatesData";

    /// <summary>Guns that the shop can sell.</summary>
    const int Rates = 50;

    const int Heads = 15;

    static AppData _instance;

    public static AppData Instance
    {
        get
        {
            if (_instance is null)
            {
                // Another client in the same process has a record of its own.
                Host.ended += Forget;
                _instance = Read();
                _instance.Init();
            }
            return _instance;
        }
    }

    static void Forget() => _instance = null;

    static AppData Read()
    {
        if (Understand(Key, RecordJson.Read<AppData>) is not { } data) return new AppData();
        Understand(RatesKey, text =>
        {
            foreach ((string gun, JsonNode times) in JsonNode.Parse(text).AsObject())
                data._coinRatesDic[int.Parse(gun, CultureInfo.InvariantCulture)] = (int)times;
            return data;
        });
        return data;
    }

    /// <summary>Null for what is not there or can't be read: it begins afresh, and the rest is kept.</summary>
    static AppData Understand(string key, Func<string, AppData> read)
    {
        string text = Preferences.GetText(key);
        if (text == "") return null;
        try
        {
            return read(text);
        }
        catch (Exception e)
        {
            Log.Warning("'" + key + "' can't be read, so it begins afresh: " + e.Message);
            return null;
        }
    }

    public void Init()
    {
        if (deviceID == "-1") deviceID = Device.id;
        if (nickName == "-1") nickName = "玩家_" + Guid.NewGuid().ToString("N")[..5];
        if (headId == -1) headId = Chance.Range(0, Heads);
        outSpanTime = TimInterval();
    }

    /// <summary>How long the player was away.</summary>
    public ulong TimInterval()
    {
        curTime = beginSwitchTime = Utils.now;
        if (outTime == 0) return outSpanTime;
        // A clock that was put back counts as no time away.
        outSpanTime = curTime > outTime ? curTime - outTime : 0;
        totalTime -= outSpanTime;
        curEveryDayCoinTime += outSpanTime;
        return outSpanTime;
    }

    /// <summary>Notes where the hero is, and that the player leaves now.</summary>
    public void SaveData()
    {
        if (Player._instance != null) _index = Player._instance._index;
        outTime = Utils.now;
    }

    /// <summary>Notes the moment and writes all of it to the store.</summary>
    public void Keep()
    {
        SaveData();
        Preferences.SetText(Key, RecordJson.Write(this));
        Preferences.SetText(RatesKey, "{" + string.Join(",", _coinRatesDic.Select(r => $"\"{r.Key}\":{r.Value}")) + "}");
    }
}
