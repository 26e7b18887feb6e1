/*
 * Checks that each kind of HTTP request ends exactly once, with the whole body or with an error.
 * MirrorTest gives every test a local server over a temporary folder, and the server's fault
 * function decides how a reply goes wrong. Ends lists kinds, faults and expected errors, and Fetch
 * starts a request and steps the client until its callback has run. Other tests cover handlers
 * that throw, requests that are refused and the decoding of text.
 */
using System.IO;
using System.Text;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;
using Server;

namespace Client.Tests.Http;

/// <summary>A test with a local mirror that can fail.</summary>
public abstract class MirrorTest : EngineTest
{
    protected readonly string folder = Directory.CreateTempSubdirectory("mirror-").FullName;
    protected readonly Mirror mirror;

    protected MirrorTest() => mirror = new Mirror(folder);

    protected string Address(string path) => "http://127.0.0.1:" + mirror.port + "/" + path;

    public override void Dispose()
    {
        // The client first: a request that is still under way must not meet a closed server.
        try { base.Dispose(); }
        finally
        {
            // Runs even if closing the client throws. The server goes before the folder that it
            // serves.
            mirror.Dispose();
            Directory.Delete(folder, true);
        }
    }
}

public class HttpKindTests : MirrorTest
{
    readonly byte[] content = new byte[300000];

    public HttpKindTests()
    {
        // The fixed seed gives the same bytes in each run, and random content makes a lost or
        // swapped piece show in the comparison.
        new Random(1).NextBytes(content);
        File.WriteAllBytes(folder + "/list", content);
    }

    (bool success, CCallbackResponse response) Fetch(EMHTTP_METHOD kind, string path, int timeout = 10, Action<CCallbackResponse> begun = null)
    {
        (bool success, object response) end = default;
        int calls = 0;
        // The result is stored before calls goes up, so the wait below, which watches calls,
        // cannot see an end without its result.
        var response = new CCallbackResponse { cMethod = kind, url = Address(path), callback = (r, success) => { end = (success, r); calls++; } };
        Assert.True(CHttp.Instance.Request(kind, response.url, response, timeout));
        // Lets a test act on the request while it is under way, before the wait for its end.
        begun?.Invoke(response);
        Until(() => calls > 0, "an end of " + kind);
        // Gives a second end five frames to show itself; calls must still be 1 after them.
        host.Step(5);
        Assert.Equal(1, calls);
        Assert.Same(response, end.response);
        return (end.success, response);
    }

    /// <summary>
    /// The last value is null where the body must arrive whole, and otherwise a piece of text that
    /// the error must contain. It is a piece because what follows can vary with the system.
    /// </summary>
    public static TheoryData<EMHTTP_METHOD, MirrorFault, string> Ends()
    {
        const EMHTTP_METHOD www = EMHTTP_METHOD.EMHTTP_METHOD_WWW, web = EMHTTP_METHOD.EMHTTP_METHOD_HTTPWEB,
            engine = EMHTTP_METHOD.EHHTTP_METHOD_VELDERWEB, read = EMHTTP_METHOD.EHHTTP_METHOD_VELDERWEB_TIMEOUT;
        var data = new TheoryData<EMHTTP_METHOD, MirrorFault, string>();
        foreach (EMHTTP_METHOD kind in new[] { www, web, engine, read }) data.Add(kind, MirrorFault.None, null);
        data.Add(www, MirrorFault.Chunked, null);
        data.Add(www, MirrorFault.Busy, "6|503 Service Unavailable");
        data.Add(www, MirrorFault.Cut, "6|");
        data.Add(www, MirrorFault.Silent, "6|Request timeout");
        data.Add(web, MirrorFault.Busy, "0|ServiceUnavailable:Service Unavailable");
        data.Add(web, MirrorFault.Cut, "0|ReceivedData EndRead fail:");
        // A chunked reply states no length, which this kind sees as -1 and refuses, while the www
        // kind above reads the same reply whole.
        data.Add(web, MirrorFault.Chunked, "0|A body of -1 bytes");
        data.Add(engine, MirrorFault.Busy, "503|1:503:");
        data.Add(engine, MirrorFault.Cut, "0|1:");
        data.Add(engine, MirrorFault.Chunked, "0|1:200:");
        data.Add(engine, MirrorFault.Silent, "imeout"); // of the exchange or of the silence, whichever is seen first
        data.Add(read, MirrorFault.Busy, "503|CVelderWebRequest request error:1000:503:");
        data.Add(read, MirrorFault.Cut, "0|CVelderWebRequest request error:1000:");
        data.Add(read, MirrorFault.Silent, "6|CVelderWebRequestReadTimout:1000:200:");
        return data;
    }

    [Theory]
    [MemberData(nameof(Ends))]
    public void Each_kind_brings_the_whole_body_or_an_error(EMHTTP_METHOD kind, MirrorFault fault, string error)
    {
        // The fault applies to each request of the test. Cases that must fail get a timeout of 1,
        // so that a silent mirror does not hold up the run, and the others get 30.
        mirror.fault = _ => fault;
        (bool success, CCallbackResponse response) = Fetch(kind, "list", timeout: error is null ? 30 : 1);
        if (error is null)
        {
            Assert.True(success, response.error);
            Assert.Equal(content, response.data);
            return;
        }
        Assert.False(success);
        Assert.Contains(error, response.error);
        errors.Clear();
    }

    /// <summary>
    /// Throws when data arrives and when an error is reported. In OnError the base method runs
    /// first, so the exception comes after the normal handling.
    /// </summary>
    sealed class Failing : CCallbackResponse
    {
        public override void OnError(uint dwError, string err, string url)
        {
            base.OnError(dwError, err, url);
            throw new InvalidOperationException("a fault of this handler");
        }

        public override bool OnDataStream(byte[] pData, uint dwLen, float fProgress, string url) => throw new InvalidOperationException("a fault of this handler");
    }

    [Theory]
    [InlineData(EMHTTP_METHOD.EMHTTP_METHOD_WWW)]
    [InlineData(EMHTTP_METHOD.EMHTTP_METHOD_HTTPWEB)]
    [InlineData(EMHTTP_METHOD.EHHTTP_METHOD_VELDERWEB)]
    public void A_handler_that_fails_still_hears_the_end(EMHTTP_METHOD kind)
    {
        mirror.fault = _ => MirrorFault.Busy;
        int ends = 0;
        // A success adds 100 and a failure 1, so a sum of 1 proves one failed end, with neither a
        // repeat nor a success beside it.
        CHttp.Instance.Request(kind, Address("list"), new Failing { cMethod = kind, url = Address("list"), callback = (_, success) => ends += success ? 100 : 1 }, 10);
        Until(() => ends > 0, "an end");
        Assert.Equal(1, ends);
        Expect("a fault of this handler");
        errors.Clear();
    }

    [Fact]
    public void The_threaded_kind_ends_after_half_a_minute_of_silence()
    {
        mirror.fault = _ => MirrorFault.Silent;
        (bool success, CCallbackResponse response) = Fetch(EMHTTP_METHOD.EMHTTP_METHOD_HTTPWEB, "list", begun: r =>
        {
            // The response has no data until the length is known, so this waits until the header
            // is in and just the body is missing.
            Until(() => r.data is not null, "the header");
            // Calls the watch by hand in place of waiting: 31 rounds, one for each second, go just
            // past the 30000 milliseconds in the expected error.
            for (int second = 0; second < 31; second++) ((CHTTPWebRequest)r.pRequest).Watch();
        });
        Assert.False(success);
        Assert.Equal("6|RequestTimeout:30000", response.error);
        errors.Clear();
    }

    [Fact]
    public void The_facade_refuses_what_it_cannot_ask()
    {
        // Each call mends one fault of the call before. This one has a bad kind, no address and no
        // handler, and the kind is reported, so the checks run in the order kind, address,
        // handler.
        Assert.False(CHttp.Instance.Request(EMHTTP_METHOD.EMHTTP_MAX, "", null, 1));
        Expect("CHttp Request failed! UnKnow requestType.");
        Assert.False(CHttp.Instance.Request(0, "", null, 1));
        Expect("CHttp Request failed! Incorrect szUrl.");
        Assert.False(CHttp.Instance.Request(0, Address("list"), null, 1));
        Expect("CHttp Request failed! pHandler== null.");
    }

    /// <summary>
    /// The body is the two bytes C3 A9, which are "é" in UTF-8 and "茅" in GBK. A missing type, a
    /// charset without a value and an unknown name fall back to UTF-8.
    /// </summary>
    [Theory]
    [InlineData("text/plain; charset=utf-8", "é")]
    [InlineData("text/plain; charset='GBK'", "茅")]
    [InlineData("text/plain; charset", "é")]
    [InlineData("text/plain; charset=\"gbk\"; x=1", "é")]
    [InlineData("text/plain; charset=nothing", "é")]
    [InlineData(null, "é")]
    public void Text_is_read_by_the_charset_of_its_type(string type, string text)
    {
        byte[] body = Encoding.UTF8.GetBytes("é");
        var response = new CCallbackResponse();
        Assert.Null(response.data);
        // Must come before the data: it makes the buffer that OnDataStream fills, and it brings
        // the type from which text takes its charset.
        response.ReceiveDownloadLength(body.Length, type, "");
        response.OnDataStream(body, (uint)body.Length, 0, "");
        Assert.Equal(text, response.text);
    }
}
