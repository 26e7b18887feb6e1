/*
 * Runs requests of HTTPReq, HttpUtils and Notice and checks which values reach a script function.
 * The constructor defines take, which stores its arguments in got and their number in count.
 * Answer clears got, starts a request with take as its callback, waits until got is set and reads
 * the values back as strings for the test to compare.
 */
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Ostrel.Script;
using Server;

namespace Client.Tests.Http;

/// <summary>What script functions get from their requests.</summary>
public sealed class ScriptRequestTests : MirrorTest
{
    readonly ScriptRuntime scripts = new();

    public ScriptRequestTests()
    {
        // With the mark that many editors put in front.
        File.WriteAllText(folder + "/record", "süß", Encoding.UTF8);
        // The number is kept apart because the length of a table with nil in it is not reliable.
        scripts.Run("function take(...) got = {...}  count = select('#', ...) end");
    }

    public override void Dispose()
    {
        scripts.Dispose();
        base.Dispose();
    }

    string[] Answer(Action<ScriptFunction> ask)
    {
        scripts.Run("got = nil");
        ask(scripts.Global<ScriptFunction>("take"));
        Until(() => scripts.Global<ScriptTable>("got") is not null, "an answer");
        // tostring turns nil and true into texts, so the cast to string holds and a nil argument
        // can be compared as "nil".
        return scripts.Run("local t = {}  for i = 1, count do t[i] = tostring(got[i]) end  return unpack(t)").Cast<string>().ToArray();
    }

    [Fact]
    public void Requests_of_the_component()
    {
        HTTPReq web = new GameObject("Web").AddComponent<HTTPReq>();
        Assert.Equal(["süß"], Answer(f => web.RequestRecord(Address("record"), f)));
        Assert.Equal(["", "true"], Answer(f => web.RequestRecord_Raw(Address("missing"), f)));
        Expect("404 Not Found");
        Assert.Equal(["süß", "nil", "\ufeffsüß"], Answer(f => web.RequestRecord_Timeout(Address("record"), 5, f)));
        Assert.Equal(["[\"1\",\"2\"]"], Answer(f => web.RequestFriendsRecords(Address("friends"), ["1", "2"], f)));
        Assert.Equal("{\"a\":1}", Answer(f => web.HttpPostJson(Address("json"), "{\"a\":1}", f))[0]);
        // A call without arguments makes got an empty table and not nil, so Answer still ends.
        Assert.Empty(Answer(f => web.StartVelderCoroutine(new WWWStub(), f)));
    }

    class WWWStub : WaitRequest
    {
        int left = 3;
        /// <summary>
        /// True for three reads, while left is 3, 2 and 1, and false from the fourth on.
        /// </summary>
        public override bool keepWaiting => left-- > 0;
    }

    [Fact]
    public void Requests_of_the_singleton()
    {
        HttpUtils web = HttpUtils.Instance;
        string address = Address("record");
        Assert.Equal([address, "false", "false", "nil", "200", "süß"], Answer(f => web.Get(address, 5, f)));
        // The last value is the body: the four texts become two form fields, and the space in "2
        // 3" travels as a plus sign.
        Assert.Equal("a=1&b=2+3", Answer(f => web.Post(address, 5, ["a", "1", "b", "2 3"], f))[^1]);
        Assert.Equal(["true"], Answer(f => web.ReqPostBytes(address, [1, 2, 3], f)));
        // heard grows before the error is thrown, so a plain "true" proves that the function was
        // not called again with false after its own failure.
        var failing = (ScriptFunction)scripts.Run("heard = '' return function(sent) heard = heard .. tostring(sent) error('a fault of the script') end")[0];
        Assert.Throws<ScriptException>(() => web.ReqPostBytes(address, [1, 2, 3], failing));
        Assert.Equal("true", scripts.Global<string>("heard"));
        mirror.Dispose();
        Assert.Equal(["false"], Answer(f => web.ReqPostBytes("http://127.0.0.1:1/", [1, 2, 3], f)));
        Expect("ReqPostBytes error:http://127.0.0.1:1/ System.Byte[]");
        // An odd number of texts and a null callback must not make the call throw.
        web.Post(address, 5, ["a", "1", "b"], null);
    }

    /// <summary>The script may post again after a failure, so the first one must not arrive later.</summary>
    [Fact]
    public void A_post_that_takes_too_long_is_taken_back()
    {
        var slow = new TcpListener(IPAddress.Loopback, 0);
        slow.Start();
        // 32 MiB, meant to be more than the sockets buffer, so the post can't finish while nobody
        // reads.
        byte[] body = new byte[1 << 25];
        Assert.Equal(["false"], Answer(f => HttpUtils.Instance.ReqPostBytes("http://" + slow.LocalEndpoint, body, f)));
        Expect("ReqPostBytes error:");
        using Socket server = slow.AcceptSocket();
        server.ReceiveTimeout = 10000;
        int arrived = 0;
        // Reading ends with 0 when the sender closes, or with an exception on a reset or after ten
        // seconds of silence. Either way arrived holds what came through, which has to be less
        // than the body.
        try { for (int count; (count = server.Receive(new byte[1 << 16])) > 0;) arrived += count; }
        catch (SocketException) { }
        slow.Stop();
        Assert.InRange(arrived, 0, body.Length - 1);
    }

    [Fact]
    public void Notices_and_pictures()
    {
        Notice notice = new GameObject("Notice").AddComponent<Notice>();
        Assert.Equal(["süß"], Answer(f => notice.GetJson(Address("record"), f)));
        var picture = new Picture(4, 2);
        File.WriteAllBytes(folder + "/face.png", picture.ToPng());
        HTTPReq web = new GameObject("Web").AddComponent<HTTPReq>();
        // The second round must be answered without a request, so the mirror counts one. got then
        // holds the second answer, as wide as the picture, 4.
        for (int i = 0; i < 2; i++) Answer(f => web.DownLoadImage(Address("face.png"), f));
        Assert.Equal(1, mirror.requests.Count(r => r == "face.png"));
        Assert.Equal(4.0, scripts.Run("return got[1].rect.width")[0]);
    }
}
