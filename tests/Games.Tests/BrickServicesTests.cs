/*
 * Checks the game's requests against a small local HTTP server, and its withdrawal dialog against
 * parts built by hand. In the first test Serve answers in the background while Until waits for the
 * game, and two lists keep what was asked and what was heard. In the second, Made supplies the
 * labels and images, and the texts, covers and buttons are read after each action. Both open the
 * game first, because they use its singletons.
 */
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using BrickRunnerEnter;
using BrickRunnerEnter.Net;
using RiveraDazo.Kits.Net;

namespace Games.Tests;

/// <summary>What the game could offer with a server and a till behind it.</summary>
public class BrickServicesTests : ClientTest
{
    const string Name = "brickrunner";

    /// <summary>A server that gives these answers, one after another, and keeps what it was asked.</summary>
    static async Task Serve(HttpListener server, List<string> asked, params (int status, string body)[] answers)
    {
        // Each answer serves exactly one request, in the given order, and the task ends after the
        // last.
        foreach ((int status, string body) in answers)
        {
            HttpListenerContext call = await server.GetContextAsync();
            // Noted before the response goes out, so a growing count shows that a question has
            // arrived, not that its answer was heard.
            asked.Add(call.Request.Url.AbsolutePath + " " + new StreamReader(call.Request.InputStream).ReadToEnd());
            call.Response.StatusCode = status;
            call.Response.Close(System.Text.Encoding.UTF8.GetBytes(body), false);
        }
    }

    [Fact]
    public void A_level_is_reported_and_only_a_good_answer_counts()
    {
        Open(Name, 1);
        // Port 0 lets the system pick a free port. The listener is stopped before HttpListener
        // takes the same number.
        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        string address = "http://localhost:" + ((IPEndPoint)free.LocalEndpoint).Port;
        free.Stop();
        using var server = new HttpListener();
        server.Prefixes.Add(address + "/");
        server.Start();
        var asked = new List<string>();
        // The first answer goes to the report, the others to questions 2 to 4: a failure status
        // with a readable body, a good status with an unreadable body, and one that is good in
        // both.
        Task serving = Serve(server, asked, (200, "{}"), (500, """{"msgs":{"deviceID":"a"}}"""), (200, "no record"), (200, """{"msgs":{"deviceID":"b"}}"""));
        Settings.Use("brick_statistics_server", address);
        var heard = new List<string>();
        void Hear(LevelResponse answer) => heard.Add(answer.deviceID ?? (answer.error is { Length: > 0 } ? "error" : "nothing"));

        HTTP.instance.MyStatisticsLevel();
        Until("the report", () => asked.Count == 1);
        Assert.Matches("""^/api/Statical/index \{"rpc":1001,"msgs":\{"gameId":10015,"deviceType":"android","deviceId":"","startLevel":"1","finishLevel":"-1","failLevel":"-1","timeStamp":"\d{13}"\}\}$""", asked[0]);
        for (int i = 2; i <= 4; i++)
        {
            // Starts at 2 because the report was the first request. Each question waits for the
            // one before to arrive, which keeps questions and answers paired.
            HTTP.instance.Send<LevelResponse>(RPC.RPCLevel, new LevelRequest(), Hear);
            Until("question " + i, () => asked.Count == i);
        }
        Until("the answer", () => heard.Count == 1);
        // Lets the last response be completed before the server stops, and throws here if serving
        // failed.
        serving.Wait();
        server.Stop();
        // With nobody listening, Hear is called with an error text. The two bad answers before
        // never reached it, or the list would not begin with b.
        HTTP.instance.Send<LevelResponse>(RPC.RPCLevel, new LevelRequest(), Hear);
        Until("the error", () => heard.Count == 2);
        Assert.Equal(["b", "error"], heard);
    }

    /// <summary>
    /// The parent is set before the component is added, so whatever runs on adding already sees it.
    /// </summary>
    T Made<T>(Transform parent = null) where T : Component
    {
        var made = new GameObject(typeof(T).Name);
        if (parent != null) made.transform.SetParent(parent);
        return made.AddComponent<T>();
    }

    [Fact]
    public void Amounts_with_a_limit_close_when_they_are_used_up()
    {
        Open(Name, 1);
        TixianDlg dialog = Made<TixianDlg>();
        (dialog.lRedPacket, dialog.lPrice, dialog.tab0, dialog.tab1) = (Made<Label>(), Made<Label>(), new GameObject(), new GameObject());
        (dialog.BtnTab0, dialog.BtnTab1, dialog.BtnTixian) = (Made<Image>(), Made<Image>(), Made<Image>());
        dialog.BtnTixian.gameObject.AddComponent<Button>();
        // One tier for each case: 7 has daysUp and no residue, so it is put off until tomorrow and
        // its button is closed; 8 has two uses left; 9 is of type 2 and unlimited.
        dialog.wdCfigList = [new() { id = 7, balance = "0.3", type = 1, daysUp = 1 }, new() { id = 8, balance = "1", type = 1, residue = 2 }, new() { id = 9, balance = "50", type = 2 }];
        foreach ((int i, WithdrawConfigs tier) in dialog.wdCfigList.Index())
        {
            TixianItem row = Made<TixianItem>();
            (row.imgCount, row.cover, row.lCount, row.lYuan) = (new GameObject(), new GameObject(), Made<Label>(), Made<Label>());
            var button = new GameObject("BtnItem0", typeof(Image), typeof(Button));
            button.transform.SetParent(row.transform);
            dialog.itemList.Add(row);
            row.Init(tier, dialog, i);
        }
        Assert.Equal("明日再来 剩余2次 不限次数", string.Join(' ', dialog.itemList.Select(r => r.lCount.text)));
        Assert.False(dialog.itemList[0].transform.Find("BtnItem0").GetComponent<Button>().interactable);

        AppData.instance.redPacketNum = 12345;
        EventManager.instance.TriggerEvent(EventKey.EventFreshRedPacket);
        // Ten thousand points make one yuan, shown with two decimals: 12345 gives 1.23.
        Assert.Equal(("12345", "约：1.23元"), (dialog.lRedPacket.text, dialog.lPrice.text));
        dialog.FreshTab1Cover();
        dialog.BtnClickList(new GameObject("BtnTab1"));
        dialog.itemList[2].OnClick(null);
        // The last number is the row's index 2, not the tier's id 9.
        Assert.Equal("1 2 2", string.Join(' ', dialog.tabIdxs.Append(dialog.lastId)));
        Assert.Equal("False False True", string.Join(' ', dialog.itemList.Select(r => r.cover.activeSelf)));
        // AppData is a singleton, so the amount is taken back at the end.
        AppData.instance.redPacketNum = 0;
    }
}
