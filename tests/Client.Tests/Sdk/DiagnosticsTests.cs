/*
 * Checks that crash reporting picks its id from the channel settings and that the phone's log is
 * filtered by patterns. The log tests play the phone themselves: LogReader is registered under a
 * Java class name, and the test sends lines through the callback it was given.
 */
using com.an.logcat;
using com.bugly.sdk;

namespace Ostrel.Sdk.Tests;

/// <summary>Crash reports and the phone's own log.</summary>
public class DiagnosticsTests : SdkTest
{
    /// <summary>Plays a phone that has a log.</summary>
    [PhoneClass("com.korvath.sample.logcat.LogcatManager")]
    public class LogReader
    {
        /// <summary>
        /// The callback is static because getInstance returns a new object each time, and the test
        /// needs to reach it without one.
        /// </summary>
        public static PhoneCallback listener;

        public static LogReader getInstance() => new();
        public void start(PhoneCallback callback) => listener = callback;
        public static void destroy() => listener = null;
    }

    [Theory]
    [InlineData(Platform.Android, "debug")]
    [InlineData(Platform.IOS, "0000000000")]
    public void Crash_reports_start_with_the_id_of_the_channel(Platform platform, string id)
    {
        var starter = new GameObject().AddComponent<BuglyInitializerEx>();
        starter.buglyChannelAsset = new BuglyChannelAsset();
        // The running platform counts as Android. An Android channel yields its debug id rather
        // than the release one, while an iOS channel does not fit, so an error is logged and the
        // id of zeros is used.
        starter.buglyChannelAsset.buglyCfg.channelCfgLst.Add(new() { channelTag = "com.sample", appID = "release", debugAppID = "debug", platform = platform });
        host.Step(2);
        Assert.Equal(id, CrashReports.appId);
        Assert.Equal(sdk.GetUUID(), CrashReports.deviceId);
        Assert.Equal(["openSDK", "ver=Bugly"], Assert.Single(Calls("startEvent")).arguments);
        if (platform == Platform.IOS) Expect("选择的渠道:com.sample与当前平台不一致:Android");

        Assert.Null(new BuglyCfg().GetBuglyChannelCfg("x"));
        Expect("未配置 Bugly 渠道数据");
    }

    [Fact]
    public void Only_lines_with_a_pattern_pass()
    {
        LogcatManager manager = LogcatManager.Instance;
        // The log is available only if the phone has the class, and the preference LogcatMgrOff
        // set to 1 turns it off even then.
        Assert.False(manager.isEnable());
        Phone.Register(typeof(LogReader));
        Assert.True(manager.isEnable());
        Preferences.SetInt("LogcatMgrOff", 1);
        Assert.False(manager.isEnable());

        var heard = new List<string>();
        manager.logMessageReceivedThreaded += heard.Add;
        manager.Start();
        // With no pattern set, every line passes.
        LogReader.listener.Invoke("onReceiveLog", "first");
        manager.AddPattern("12");
        manager.AddPattern("2");
        foreach (string line in new[] { "third", "line 12" }) LogReader.listener.Invoke("onReceiveLog", line);
        manager.RemovePattern("12");
        LogReader.listener.Invoke("onReceiveLog", "2 is left");
        Assert.Equal(["first", "line 12", "2 is left"], heard);
    }
}
