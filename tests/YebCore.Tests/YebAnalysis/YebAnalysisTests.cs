/*
 * Follows play reports from the analysis plugin to a local server and back. The constructor starts
 * the server, points the settings at it and enters the analysis center, which already sends a
 * first report. The server's echo comes out in the log, where a listener collects it for the tests
 * to look up by type.
 */
using System.IO;
using System.Text.Json.Nodes;
using Engine.Testing;
using Server;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace YebCore.Tests.YebAnalysis;

public class YebAnalysisTests : EngineTest
{
    readonly string folder = Directory.CreateTempSubdirectory("reports-").FullName;
    readonly Mirror mirror;
    readonly List<JsonObject> reports = new();

    public YebAnalysisTests()
    {
        mirror = new Mirror(folder);
        Settings.Use("app_report_server", "http://127.0.0.1:" + mirror.port);
        // The server sends back what it got, and that is logged.
        Log.received += (message, _, _) =>
        {
            // The logged reply is JSON whose "message" is a text holding the report's own JSON,
            // hence the two parses.
            if (message.StartsWith("YebReport:")) reports.Add((JsonObject)JsonNode.Parse((string)JsonNode.Parse(message["YebReport:".Length..])["message"]));
        };
        // Has to be stored before OnEnter, whose report takes the played time from it.
        Preferences.SetFloat("yebdata_online_time", 12.75f);
        AnalysisCenter.Instance.AddSDK(new vuskVuduzUzizo.Plugins.Merovin.YebCore.YebAnalysis.YebAnalysis { appKey = "quiz" });
        AnalysisCenter.Instance.OnEnter();
    }

    public override void Dispose()
    {
        // The center is shared by all tests, so it is destroyed here while the server it reports
        // to still runs.
        AnalysisCenter.Instance.Destroy();
        base.Dispose();
        mirror.Dispose();
        Directory.Delete(folder, true);
    }

    JsonObject Report(string type)
    {
        // Replies come over a real connection, so the wait runs in real time instead of stepped
        // time.
        Assert.True(host.RunReal(() => reports.Any(report => (string)report["type"] == type), 60), type + " did not come");
        return reports.Find(report => (string)report["type"] == type);
    }

    [Fact]
    public void Each_event_is_reported_with_the_time_played_since_the_last()
    {
        JsonObject start = Report("100");
        // The indexer gives null for a missing key too; ContainsKey proves that the null was
        // really sent.
        Assert.Equal(("quiz", "12", null, true), ((string)start["gamekey"], (string)start["duration"], start["appVersion"], start.ContainsKey("appVersion")));
        // Only whole seconds are reported: 12 of the 12.75 went out, and the rest is kept for the
        // next report.
        Assert.Equal(0.75f, Preferences.GetFloat("yebdata_online_time"));

        AnalysisCenter.Instance.OnRegisterSuccess("a", "a", "auto");
        AnalysisCenter.Instance.OnLevelRestart(3, 20);
        JsonObject lost = Report("201"), again = Report("200");
        Assert.Equal(("0", false), ((string)lost["res"], again.ContainsKey("res")));
        // The start and the two reports of the restart make three, so the registration sent none.
        Assert.Equal(3, reports.Count);
    }

    [Fact]
    public void Long_play_without_events_is_reported_too()
    {
        // Without an event, a report of type 300 comes once about 30 seconds have been played.
        host.StepSeconds(31);
        Assert.InRange(int.Parse((string)Report("300")["duration"]), 30, 35);
    }
}
