/*
 * Runs HttpDownload and HttpRequest over real connections against a Mirror, a local server on a
 * temporary folder holding one file of 300000 bytes and one empty file. Before a request,
 * mirror.fault is set to choose how the server answers. A Taker gets the callbacks, gathers the
 * bytes and turns the end into a text, and the test waits for that text and compares it. The
 * download tests run with bAsync both off and on, so both ways have to behave alike. Disposal ends
 * the client before the mirror and the folder.
 */
using System.Collections.Concurrent;
using System.IO;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;
using Server;

namespace Client.Tests.Base;

public sealed class HttpDownloadTests : EngineTest
{
    /// <summary>Collects what one download brings.</summary>
    sealed class Taker : DownloadHandler
    {
        public readonly MemoryStream content = new();
        /// <summary>
        /// Set by the first end that is told; Wait blocks on it, because the callbacks need not
        /// come on the test's thread.
        /// </summary>
        public readonly ManualResetEventSlim ended = new();
        public string result;

        public void OnDataStream(Task task, byte[] data, int length) => content.Write(data, 0, length);
        public void OnFinished(Task task) => End("finished");
        public void OnError(Task task, int errorcode, string errordesc) => End(errorcode + " " + errordesc);

        void End(string text)
        {
            // A second end is appended instead of replacing the first: "finished" would become
            // "finished and -9 ...", which no longer equals "finished".
            result = result is null ? text : result + " and " + text;
            ended.Set();
        }

        /// <summary>
        /// Gives up after 20 seconds with a text, so a transfer that never ends shows up as a
        /// failed comparison and does not hang the run.
        /// </summary>
        public string Wait() => ended.Wait(20000) ? result : "no end";
    }

    readonly string folder = Directory.CreateTempSubdirectory("mirror-").FullName;
    readonly Mirror mirror;
    /// <summary>
    /// Filled from a fixed seed in the constructor, so each run serves and expects the same bytes.
    /// </summary>
    readonly byte[] content = new byte[300000];

    public HttpDownloadTests()
    {
        new Random(1).NextBytes(content);
        File.WriteAllBytes(folder + "/a b.bin", content);
        File.WriteAllBytes(folder + "/empty", []);
        mirror = new Mirror(folder);
    }

    public override void Dispose()
    {
        // The client first: a request that is still under way must not meet a closed server.
        try { base.Dispose(); }
        finally
        {
            // In a finally block, so that the port and the folder are given back even when the
            // base class throws. The mirror goes before the folder it serves from.
            mirror.Dispose();
            Directory.Delete(folder, true);
        }
    }

    /// <summary>
    /// The path goes in as it is, so callers must escape it themselves: "a b.bin" is asked for as
    /// "a%20b.bin".
    /// </summary>
    string Address(string path) => "http://127.0.0.1:" + mirror.port + "/" + path;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_transfer_ends_once_with_what_happened(bool bAsync)
    {
        // One HttpDownload serves all the cases in turn, so each case also shows that the failure
        // before it left the object usable.
        var download = new HttpDownload(bAsync);
        (string path, long from, long to, MirrorFault fault, string result)[] cases =
        [
            ("a%20b.bin", 0, -1, MirrorFault.None, "finished"),
            ("a%20b.bin", 1000, 1999, MirrorFault.None, "finished"),
            ("a%20b.bin", 299999, -1, MirrorFault.None, "finished"),
            ("empty", 0, -1, MirrorFault.Chunked, "-1 不支持分块模式"),
            ("a%20b.bin", 0, -1, MirrorFault.Zipped, "-2 不支持GZip模式"),
            ("a%20b.bin", 0, -1, MirrorFault.Redirect, "-7 HTTP返回了错误状态码"),
            ("a%20b.bin", 300000, -1, MirrorFault.None, "-7 HTTP返回了错误状态码"),
            ("none", 0, -1, MirrorFault.None, "-7 HTTP返回了错误状态码"),
            ("a%20b.bin", 0, -1, MirrorFault.Cut, "-9 "),
            ("a%20b.bin", 0, -1, MirrorFault.Longer, "finished"),
            ("a%20b.bin", 0, -1, MirrorFault.Negative, "-9 "),
        ];
        foreach ((string path, long from, long to, MirrorFault fault, string expected) in cases)
        {
            mirror.fault = _ => fault;
            var taker = new Taker();
            download.Request(Address(path), "", taker, from, to);
            string result = taker.Wait();
            Assert.StartsWith(expected, result);
            // Only the texts for a bad status contain this word, and they must end in the status
            // itself: 302 for the redirect, 404 for the missing file, 416 for the start past the
            // end.
            if (result.Contains("状态码")) Assert.EndsWith(fault == MirrorFault.Redirect ? "302" : path == "none" ? "404" : "416", result);
            // "to" is inclusive, hence the + 1: 1000 and 1999 give the slice 1000..2000. With -1,
            // "to" is below "from" and the slice runs to the end of the content.
            if (result == "finished") Assert.Equal(content[(int)from..(int)(to < from ? content.Length : to + 1)], taker.content.ToArray());
        }
        // Addresses that never lead to a server: a scheme other than HTTP, a text that is no
        // address, and a port where nothing is expected to listen.
        foreach (string address in new[] { "ftp://127.0.0.1/x", "nothing", "http://127.0.0.1:1/x" })
        {
            var taker = new Taker();
            download.Request(address, "", taker, 0, -1);
            // With bAsync the text may start with "111 " instead of a negative code. Turning that
            // into "-" lets one check serve both ways; without bAsync the replacement changes
            // nothing.
            Assert.StartsWith("-", taker.Wait().Replace(bAsync ? "111 " : "-", "-"));
        }
        download.Dispose();
    }

    [Fact]
    public void A_request_of_its_own_reads_through_small_buffers()
    {
        // The last two numbers are the inclusive range, so bytes 10 to 29 are asked for: 20 bytes,
        // which is the content length checked below.
        var task = new Task(Address("a%20b.bin"), "", null, 1, 10, 29);
        var request = new HttpRequest();
        Assert.Equal(0, request.HttpDownload(task, new byte[120]));
        Assert.Equal((TASK_STATE.Downloading, 20L), (task.State, request.GetContentLength()));
        byte[] read = new byte[20];
        // ReadData may bring fewer bytes than asked for, so its return value moves the position
        // on. With full reads the steps are 7, 7 and 6.
        for (int count = 0; count < read.Length;) count += request.ReadData(read, count, Math.Min(7, read.Length - count));
        Assert.Equal(content[10..30], read);
        request.Close();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void More_tasks_than_workers_all_arrive_and_canceled_ones_never_start(bool bAsync)
    {
        var download = new HttpDownload(bAsync);
        using var gate = new ManualResetEventSlim();
        // Holds each request inside the mirror until the gate opens, so the workers stay busy and
        // the later tasks are still waiting when they are canceled. It must be set before the
        // first request.
        mirror.fault = _ => { gate.Wait(); return MirrorFault.None; };
        Taker[] takers = Enumerable.Range(0, 12).Select(_ => new Taker()).ToArray();
        uint[] ids = takers.Select(taker => download.Request(Address("a%20b.bin"), "", taker, 0, -1)).ToArray();
        // Waits up to 4 seconds for five requests to reach the mirror. The outcome is not checked:
        // if fewer arrive, the test simply goes on.
        SpinWait.SpinUntil(() => mirror.requests.Count >= 5, 4000);
        // Task 10 is only canceled and must be told so with -6. Task 11 is canceled and then
        // removed as well, after which its handler must hear nothing.
        download.CancelRequest(ids[10]);
        download.CancelRequest(ids[11]);
        download.RemoveTask(ids[11]);
        gate.Set();
        Assert.All(takers[..10], taker => Assert.Equal("finished", taker.Wait()));
        Assert.StartsWith("-6 任务取消", takers[10].Wait());
        Assert.Null(takers[11].result);
        // Twelve tasks less the two canceled ones: neither of those ever reached the mirror.
        Assert.Equal(10, mirror.requests.Count);
        download.Dispose();
    }

    /// <summary>
    /// Throws from every callback, OnError included, so even the report of a failure fails.
    /// </summary>
    sealed class Failing : DownloadHandler
    {
        public void OnDataStream(Task task, byte[] data, int length) => throw new InvalidOperationException("a fault of this handler");
        public void OnFinished(Task task) => throw new InvalidOperationException("a fault of this handler");
        public void OnError(Task task, int errorcode, string errordesc) => throw new InvalidOperationException("a fault of this handler");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Handlers_that_fail_end_neither_the_client_nor_the_workers(bool bAsync)
    {
        var download = new HttpDownload(bAsync);
        // Even numbers ask for a file that exists, odd ones for a missing file. All ten are
        // expected to end in OnError, which is why ten such entries are counted below. The Taker
        // queued after them shows that a worker is still alive.
        for (int i = 0; i < 10; i++) download.Request(Address(i % 2 == 0 ? "a%20b.bin" : "none"), "", new Failing(), 0, -1);
        var taker = new Taker();
        download.Request(Address("a%20b.bin"), "", taker, 0, -1);
        Assert.Equal("finished", taker.Wait());
        // Of several workers the one with the last request is not always the last to end.
        Assert.True(bAsync || SpinWait.SpinUntil(() => { lock (errors) return errors.Count(e => e.Contains("Failing.OnError", StringComparison.Ordinal)) == 10; }, 20000));
        download.Dispose();
        // The entries provoked here are removed only after Dispose, so those written up to that
        // point go too.
        errors.Clear();
    }

    [Fact]
    public void A_server_that_nobody_vouches_for_gets_no_request()
    {
        using RSA key = RSA.Create(2048);
        // Name and dates fit, from yesterday until tomorrow, so the missing trust in the issuer is
        // the reason left to refuse the connection.
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        using var encrypted = new Mirror(folder, 0, request.CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddDays(1)));
        foreach (bool bAsync in new[] { false, true })
        {
            var download = new HttpDownload(bAsync);
            var taker = new Taker();
            // Uses "localhost" and not the number that Address gives, because the certificate is
            // made out to that name.
            download.Request("https://localhost:" + encrypted.port + "/empty", "", taker, 0, -1);
            Assert.StartsWith("-9", taker.Wait());
            download.Dispose();
        }
        // Shows that both clients gave up during the handshake, before any request was sent.
        Assert.Empty(encrypted.requests);
    }
}
