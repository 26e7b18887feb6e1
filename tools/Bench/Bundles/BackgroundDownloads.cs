/*
 * Measures how long the game's background downloader takes for a set of bundles, compared with
 * fetching the same files one by one. Measure fills a folder with random files, serves it locally
 * and describes the files in the remote hash list that the downloader works from. Ours and Plain
 * then each fetch the whole set and empty their target folder, so that every round starts from
 * nothing.
 */
using System.IO;
using System.Net.Http;
using System.Security.Cryptography;
using System.Threading;
using Ostrel.Base;
using Server;

namespace Bench;

/// <summary>500 bundles of 256 KB from a local server, checked and recorded, against one plain client that only stores them.</summary>
sealed class BackgroundDownloads : Row
{
    const int Count = 500, Size = 256 * 1024;

    public override string name => "background downloads, 500 bundles of 256 KB";
    /// <summary>
    /// 1 / 0.8 = 1.25 times the plain client's time, which is the same as 80 % of its speed.
    /// </summary>
    public override double target => 1 / 0.8;

    public override double Measure()
    {
        string served = Directory.CreateTempSubdirectory("served-").FullName, stored = Directory.CreateTempSubdirectory("stored-").FullName;
        using var host = new HeadlessHost();
        using var mirror = new Mirror(served);
        using var client = new HttpClient();
        string address = "http://127.0.0.1:" + mirror.port + "/";
        string[] names = Enumerable.Range(0, Count).Select(i => "b" + i).ToArray();
        var list = new hashCheck { list = new() };
        foreach (string one in names)
        {
            byte[] content = RandomNumberGenerator.GetBytes(Size);
            File.WriteAllBytes(served + "/" + one, content);
            // The order of the fields matters: the MD5 in lower-case hex comes second, the size
            // third and the CRC-32 fourth, both as decimal texts.
            list.list[one] = ["current", Convert.ToHexStringLower(MD5.HashData(content)), Size.ToString(), Crc32.Of(content).ToString(), "0"];
        }
        AssetBundleManager.hashRemote = list;
        // The list of bundles already held starts empty, while the remote list names all of them.
        AssetBundleManager.hashCaching = new hashCheck { list = new() };
        AssetBundleManager.resource_url = address;
        AssetBundleManager.resource_urls = [address];
        int finished = 0;
        BgDownloadMgr downloads = BgDownloadMgr.Instance;
        // Registered once for all rounds; Ours only sets the count back.
        downloads.RegisterDownloadFinishHandler(_ => finished++);

        void Ours()
        {
            // Otherwise the 500 of the round before would end the wait at once.
            finished = 0;
            foreach (string one in names) downloads.Request(one);
            while (finished < Count)
            {
                // Downloads advance with the frames of the host; the short sleep leaves the
                // processor to the transfers and the server between them.
                host.Step(1);
                Thread.Sleep(1);
            }
            // Files left behind would spare the next round its downloads. Plain clears its folder
            // too, so both sides bear that cost.
            Directory.Delete(BgDownloadFileMgr.rootPath, true);
            Directory.CreateDirectory(BgDownloadFileMgr.rootPath);
        }

        void Plain()
        {
            foreach (string one in names) File.WriteAllBytes(stored + "/" + one, client.GetByteArrayAsync(address + one).GetAwaiter().GetResult());
            Directory.Delete(stored, true);
            Directory.CreateDirectory(stored);
        }

        try { return Ratio(Ours, Plain, 5); }
        finally
        {
            // Runs after a failed measurement as well, so the temporary folders do not pile up.
            Directory.Delete(served, true);
            Directory.Delete(stored, true);
        }
    }
}
