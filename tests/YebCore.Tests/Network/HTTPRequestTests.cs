/*
 * Sends real requests to a local mirror server that serves a temporary folder and can be told to
 * fail. Answer starts a request and keeps the host running until the callback has delivered a
 * response, so each test reads as a plain call. The cases cover whole bodies, repeated tries, the
 * time-out, breaking off and the encoding of what is sent.
 */
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine.Testing;
using Server;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace YebCore.Tests.Network;

public class HTTPRequestTests : EngineTest
{
    readonly string folder = Directory.CreateTempSubdirectory("http-").FullName;
    readonly Mirror mirror;

    public HTTPRequestTests()
    {
        mirror = new Mirror(folder);
        File.WriteAllText(folder + "/news", "Grüße");
        File.WriteAllText(folder + "/empty", "");
    }

    public override void Dispose()
    {
        base.Dispose();
        mirror.Dispose();
        Directory.Delete(folder, true);
    }

    string On(string path) => "http://127.0.0.1:" + mirror.port + "/" + path;

    /// <param name="speed">How much faster the time goes in which a server has to answer.</param>
    HTTPResponse Answer(HttpData data, double speed = 1)
    {
        HTTPResponse answer = null;
        new HTTPRequest(data, response => answer = response).Start();
        // The callback needs running frames, so the host is stepped in real time, for at most 60
        // seconds, instead of waiting on a task.
        Assert.True(host.RunReal(() => answer is not null, 60, speed));
        return answer;
    }

    [Fact]
    public void A_body_comes_whole()
    {
        HTTPResponse news = Answer(new HttpData(On("news"))), empty = Answer(new HttpData(On("empty")));
        Assert.Equal(("Grüße", null, On("news")), (news.GetResponseText(), news.Error, news.Url));
        Assert.Equal((0, ""), (empty.data.Length, empty.responseStr));
    }

    [Theory]
    [InlineData(MirrorFault.Busy, "StatusCode : ServiceUnavailable")]
    [InlineData(MirrorFault.Cut, null)]
    [InlineData(MirrorFault.None, "StatusCode : NotFound")]
    public void Each_address_is_asked_in_turn_until_none_is_left(MirrorFault fault, string text)
    {
        mirror.fault = _ => fault;
        string path = text == "StatusCode : NotFound" ? "none" : "news";
        var data = new HttpData(On(path)) { retryCount = 1 };
        // The added "./" leads to the same file but makes a different string, so the Url of the
        // answer shows which address was asked last.
        data.AddCandidateUrl(On("./" + path));
        HTTPResponse answer = Answer(data);
        Assert.StartsWith("error: " + text, answer.Error);
        Assert.Equal((null, null, On("./" + path)), (answer.data, answer.responseStr, answer.Url));
        // Two addresses, each with one try and one repeat, make 2 × (1 + 1) = 4 requests.
        Assert.Equal(4, mirror.requests.Count);
    }

    [Fact]
    public void A_later_try_may_succeed()
    {
        int asked = 0;
        // Requests 1 and 2 are cut and the third is served, so the default retry count must allow
        // at least two repeats.
        mirror.fault = _ => ++asked < 3 ? MirrorFault.Cut : MirrorFault.None;
        Assert.Equal("Grüße", Answer(new HttpData(On("news"))).responseStr);
    }

    [Fact]
    public void A_server_that_never_answers_is_left_after_the_time_out()
    {
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        // The system completes connections to a listening socket even if nobody accepts them, so
        // the client connects and then waits in vain.
        silent.Start();
        var data = new HttpData("http://127.0.0.1:" + ((IPEndPoint)silent.LocalEndpoint).Port) { retryCount = 1 };
        float began = Clock.unscaledTime;
        Assert.Equal("error: time out", Answer(data, speed: 200).Error);
        // Measured on the engine's clock, which runs 200 times faster here, so the ten seconds
        // pass quickly in real time.
        Assert.True(Clock.unscaledTime - began >= 10);
    }

    [Fact]
    public void Who_breaks_off_hears_nothing_more()
    {
        mirror.fault = _ => MirrorFault.Endless;
        bool answered = false;
        long received = 0;
        var request = new HTTPRequest(new HttpData(On("news")), _ => answered = true);
        request.SetDownloadEvent(count => received = count);
        request.Start();
        Assert.True(host.RunReal(() => received > 0, 60));
        request.Clear();
        mirror.fault = _ => MirrorFault.None;
        // A second, complete request keeps the host running long enough for a late callback of the
        // first to show itself.
        Answer(new HttpData(On("news")));
        Assert.False(answered);
    }

    [Fact]
    public void What_is_posted_is_enciphered_unless_it_is_empty()
    {
        Settings.Use("app_body_key", "0123456789abcdef0123456789abcdef");
        Settings.Use("app_body_vector", "fedcba9876543210");
        var data = new HttpData(On("any")) { method = EHttpMethod.Post };
        // Nothing has been added yet, so the body is empty and must arrive unenciphered. The
        // mirror sends back what was posted.
        Assert.Equal("", Answer(data).responseStr);
        data.AddPostData("name", "a");
        // The same name again replaces the value, so "b" is sent in the place of "a".
        data.AddPostData("name", "b");
        data.AddPostData("level", 3);
        Assert.Equal("""{"name":"b","level":3}""", Encoding.UTF8.GetString(ParseUtil.AESDecipher(Answer(data).data)));
        data.isEncrypt = false;
        Assert.Equal("""{"name":"b","level":3}""", Answer(data).responseStr);
    }

    [Fact]
    public void A_query_is_written_in_hexadecimal_digits()
    {
        var data = new HttpData("");
        data.AddGetData("k", "a b");
        data.AddGetData("l", "é\n");
        // Each byte of the UTF-8 value is escaped, even plain letters: "a b" gives 61 20 62, and é
        // gives two bytes. The line break needs its leading zero.
        Assert.Equal("?k=%61%20%62&l=%c3%a9%0a", data.GetSB());
    }
}
