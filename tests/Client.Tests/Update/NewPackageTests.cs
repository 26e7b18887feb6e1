/*
 * Offers the client a package of a higher version and follows its download, either as one file or
 * in parts with a checksum each. Offer writes the package to the served folder and returns the
 * values that Publish puts into the update file; the tests then watch the persistent folder, the
 * first mirror's requests and the errors shown. The listener test goes round the updater object
 * and calls the download directly against a socket that it controls byte by byte.
 */
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using Ostrel.Common;
using Server;

namespace Client.Tests.Update;

public class NewPackageTests : UpdateTest
{
    const int PartSize = 6291456;
    /// <summary>
    /// The client runs as 1.2.9, so this is higher only when the numbers are compared: as text,
    /// 1.2.10 would come before 1.2.9.
    /// </summary>
    const string Name = "game_1.2.10.apk";

    /// <summary>
    /// Two full parts and a third of 1000 bytes, 12583912 in all.
    /// </summary>
    readonly byte[] package = new byte[PartSize * 2 + 1000];

    Dictionary<string, object> Offer(bool inParts)
    {
        new System.Random(5).NextBytes(package);
        File.WriteAllBytes(served + "/" + Name, package);
        // No sums: one file.
        IEnumerable<byte[]> parts = inParts ? package.Chunk(PartSize) : [];
        // The sums are listed from a2 down to a0, so the order in the file does not give the order
        // of the parts.
        return new()
        {
            ["downdload_url"] = On(first, Name),
            ["md5"] = parts.Select((part, i) => ("a" + i, AlgorithmUtils.HashMD5(part))).Reverse().ToDictionary(p => p.Item1, p => p.Item2),
        };
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_higher_version_is_downloaded_and_offered(bool inParts)
    {
        Publish(1, Offer(inParts));
        var panel = new GameObject("ConfirmRoot");
        for (int i = 0; i < 2; i++) new GameObject("child").transform.SetParent(panel.transform);
        // The offer is the second child and starts switched off, so its becoming active is the
        // sign to wait for.
        GameObject offer = panel.transform.GetChild(1).gameObject;
        offer.SetActive(false);
        Directory.CreateDirectory(Persistent);
        // Left by an earlier start: a whole package, a good part, and a part of another version under a name that is needed.
        File.WriteAllText(Persistent + "old.apk", "");
        if (inParts)
        {
            File.WriteAllBytes(Persistent + Name + "a0", package[..PartSize]);
            File.WriteAllText(Persistent + Name + "a1", "other");
        }
        var progress = new List<int>();
        // At this size current * 100 reaches at most 1258391200, which still fits an int; a
        // package above about 21 million bytes would not.
        AssetsUpdator.OnDownload = (current, total) => progress.Add(current * 100 / total);
        Begin();
        Until(() => offer.activeSelf, "the offer");
        host.Step(10);
        Assert.Equal(0, completed);
        // The pattern also matches part files such as Name + "a0", so neither they nor old.apk may
        // be left.
        Assert.Equal([Name], Directory.GetFiles(Persistent, "*.apk*").Select(Path.GetFileName));
        Assert.Equal(package, File.ReadAllBytes(Persistent + Name));
        // In parts, a0 is already good and is not asked for; a1 has wrong content and a2 is
        // missing, which makes two requests.
        Assert.Equal(inParts ? 2 : 1, first.requests.Count(r => r == Name));
        Assert.Equal(progress.Order(), progress);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_package_that_cannot_be_kept_is_told(bool inParts)
    {
        Publish(1, Offer(inParts));
        string blocked = Persistent + Name + (inParts ? "a1" : "");
        // A folder under this name keeps a file from being written there.
        Directory.CreateDirectory(blocked + ".new");
        if (inParts) File.WriteAllText(blocked, "of another version");
        Begin();
        Until(() => errorsShown.Count > 0, "the error");
        host.Step(10);
        Assert.StartsWith("EDownloadPatch", Assert.Single(errorsShown));
        Assert.Equal(0, completed);
        // Two requests for three parts: a file that cannot be kept ends the download and is not
        // asked for again.
        Assert.Equal(inParts ? 2 : 1, first.requests.Count(r => r == Name));
        errors.Clear();
    }

    [Fact]
    public void A_listener_that_fails_neither_ends_nor_repeats_a_download()
    {
        using var toldTwice = new ManualResetEventSlim();
        var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        Background.Run(() =>
        {
            using Socket client = server.AcceptSocket();
            client.Receive(new byte[1000]);
            client.Send("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\na"u8);
            // The second byte is held back until the listener has failed twice, so both failures
            // fall into a running download. Only one connection is accepted; a repeated download
            // would find nobody to answer it.
            toldTwice.Wait(5000);
            client.Send("b"u8);
        });
        int calls = 0;
        void Fail(int current, int total)
        {
            // The signal has to come before the throw, or the server would sit out its five
            // seconds.
            if (++calls == 2) toldTwice.Set();
            throw new InvalidOperationException("a fault of this listener");
        }
        int? code = null;
        AssetsUpdator.DownloadApk_Async(Dispatcher.instance, "http://" + server.LocalEndpoint, Fail, (result, _) => code = result, Persistent + Name);
        Until(() => code is not null, "the end");
        server.Stop();
        Assert.Equal("ab", File.ReadAllText(Persistent + Name));
        Expect("a fault of this listener");
        Forgive("a fault of this listener");
    }

    [Fact]
    public void After_many_failures_the_player_reads_why()
    {
        Publish(1, Offer(false));
        first.fault = path => path == Name ? MirrorFault.Busy : MirrorFault.None;
        Begin();
        // Frames are stepped without waiting for real time, so long pauses between tries pass
        // quickly; the short sleeps leave the mirror time to answer.
        for (int i = 0; i < 20000 && errorsShown.Count == 0; i++)
        {
            host.Step(1);
            if (i % 8 == 0) System.Threading.Thread.Sleep(1);
        }
        Assert.StartsWith("EDownloadPatch", Assert.Single(errorsShown));
        // The first request and twenty repeats, all refused, lead to a single error.
        Assert.Equal(21, first.requests.Count(r => r == Name));
        Assert.Equal(0, completed);
        errors.Clear();
    }
}
