using Ostrel.Common;

namespace Korvath;

/// <summary>Leads to the maker's SDK: accounts, payment, sharing, analytics.</summary>
public static class KorvathSDK
{
    [Serializable]
    public class JsonInfo
    {
        public int CHANNEL_ID;
        public bool ENABLE_KORVATH_DEBUG_MODE;
    }

    static IKorvathSDK instance;
    static bool init, debug;

    /// <summary>Made and set up by its first use. A set-up that failed is not tried again.</summary>
    public static IKorvathSDK Instance
    {
        get
        {
            if (instance is not null) return instance;
            // The first answer may come on any thread, where it could not be made any more.
            _ = Dispatcher.instance;
            instance = new KorvathSDK_Android();
            Host.ended += static () => (instance, init, debug) = (null, false, false);
            try { SetUp(); }
            catch (Exception e) { Log.Info("Korvath Init Exception: " + e.Message); }
            return instance;
        }
    }

    public static bool IsEnable() => true;

    static void SetUp()
    {
        init = instance.Init();
        if (!init)
        {
            Log.Warning("KorvathSDK initialization failed");
            return;
        }
        var config = RecordJson.Read<JsonInfo>(GameConfig.TextOf("game_config"));
        debug = config.ENABLE_KORVATH_DEBUG_MODE;
        instance.SetDebug(debug);
        KorvathHelper.CreateObject();
        instance.UserSetOnce(Json.Write(new Dictionary<string, object>
        {
            ["first_pid"] = config.CHANNEL_ID,
            ["first_pid_name"] = "",
            ["first_radid"] = instance.GetRadid(),
            ["first_rsid"] = instance.GetRsid(),
        }));
    }
}
