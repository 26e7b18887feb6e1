using System.Text.Json.Nodes;
using RiveraDazo.Kits;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.YebAnalysis;

/// <summary>Writes reports and sends them, each with the time played since the last one.</summary>
public class YebDataGA
{
    /// <summary>Seconds of play after which the time is kept.</summary>
    public const float SaveOLTEveryTime = 5;

    /// <summary>So many seconds are reported without waiting for an event.</summary>
    public const float ReportOLTEveryTime = 30;
    public const string OLTSaveKey = "yebdata_online_time";
    const string TimerName = "YebData_Timer";

    static YebDataGA _Instance;

    string _gamekey;

    /// <summary>The report that is being written.</summary>
    JsonObject _tmp = new();
    GameObject _timerGO;

    /// <summary>Seconds that were not reported yet.</summary>
    float _onlineTime;

    /// <summary>Kept: nobody tells it.</summary>
    readonly string _appVersion = null;

    public static YebDataGA Instance => _Instance ??= new();

    public void Init(string gamekey)
    {
        _gamekey = gamekey;
        _tmp = new();
        _onlineTime = Preferences.GetFloat(OLTSaveKey);
        _timerGO = GameObject.Find(TimerName);
        if (_timerGO == null) Persist(_timerGO = new GameObject(TimerName));
        _timerGO.AddCompIfNull<YebTimerBehaviour>();
        Commit((int)EYebGAType.Init);
    }

    public void AddData(string key, string value) => _tmp[key] = value;

    /// <summary>Sends the report. One that does not arrive is lost.</summary>
    /// <param name="type">An <see cref="EYebGAType"/>.</param>
    public void Commit(int type)
    {
        int seconds = (int)_onlineTime;
        AddData(YebGAParam.Type, type.ToString());
        AddData(YebGAParam.GameKey, _gamekey);
        AddData(YebGAParam.AppVersion, _appVersion);
        AddData(YebGAParam.Timestap, GetTimestap().ToString());
        AddData(YebGAParam.OnlineTime, seconds.ToString());
        if (seconds >= 1) KeepOnlineTime(_onlineTime - seconds);
        if (Application.reachability != Reachability.None) AddData(YebGAParam.NET, Application.reachability == Reachability.Local ? "1" : "2");

        var data = new HttpData(YebDataGAApi.REPROT) { isEncrypt = false, method = EHttpMethod.Post };
        data.AddPostData("version", 1);
        data.AddPostData("message", _tmp.ToJsonString());
        new HTTPRequest(data, response =>
        {
            if (!string.IsNullOrEmpty(response.responseStr)) Log.Info("YebReport:" + response.responseStr);
        }).Start();
        _tmp = new();
    }

    public void AddOnlineTime(float addVal)
    {
        _onlineTime += addVal;
        if (_onlineTime > ReportOLTEveryTime) Commit((int)EYebGAType.OnlineTime);
        else KeepOnlineTime(_onlineTime);
    }

    void KeepOnlineTime(float seconds) => Preferences.SetFloat(OLTSaveKey, _onlineTime = seconds);

    public static int GetTimestap() => ParseUtil.GetTimestap();
}
