/*
 * Serves a queue of bundle requests on one background thread. RequestLoad puts a request in, Run
 * takes requests out in order, and Do reads the file if no bytes came along, decrypts if asked and
 * writes the outcome into the same object. A lock on the queue guards it; the outcome travels back
 * through the request's volatile isDone and error. Close ends the loop for good, so further loads
 * need a new worker.
 */
using System.Diagnostics;
using System.IO;
using System.Threading;
using Ostrel.Common;

namespace Ostrel.Base;

/// <summary>Reads packaged and encrypted bundle files on a thread of its own, one after the other.</summary>
[ScriptSlots]
public class EncryptResourceWorker
{
    /// <summary>Turns an encrypted file into the bundle's bytes.</summary>
    public delegate byte[] DecryptorHandler(byte[] content, string bundleName);

    /// <summary>
    /// The key is fetched when the lambda runs, so one that is set later still counts. The vector
    /// comes from the bundle name, so a request needs the right name as well as the right bytes.
    /// </summary>
    static DecryptorHandler ms_Decryptor = (content, bundleName) => Aes.Decryptor(content, AssetBundleManager.UpdateConfigEncryptKey, AssetBundleManager.VectorOf(bundleName));
    public static DecryptorHandler Decryptor { set => ms_Decryptor = value; }

    readonly Queue<EncryptResourceLoader> m_QueueToLoad = new();
    volatile bool m_Abort;
    readonly bool m_BitX;
    readonly int m_intBitX;
    readonly string m_StreamingAssetsPath = Folders.package;
    readonly string packageBundles = BaseLoader.GetStreamingAssetsPath();

    /// <summary>Scrambled paths of the package; set right after the worker is made.</summary>
    public ABPathKey ins;

    /// <param name="step">Every how many bytes packaged files are turned over; below 1 none.</param>
    public EncryptResourceWorker(int step)
    {
        m_BitX = step > 0;
        m_intBitX = step;
        Background.Start("Decryption", Run);
    }

    public void RequestLoad(EncryptResourceLoader request)
    {
        lock (m_QueueToLoad)
        {
            m_QueueToLoad.Enqueue(request);
            // Run is the one waiter on this queue, so a single Pulse is enough.
            Monitor.Pulse(m_QueueToLoad);
        }
    }

    /// <summary>What still waits fails, and is asked for again.</summary>
    public void Close()
    {
        // Set before the Pulse, or Run could wake, find no request and no abort, and wait again. A
        // request that is already in Do is still finished.
        m_Abort = true;
        lock (m_QueueToLoad)
        {
            foreach (EncryptResourceLoader request in m_QueueToLoad) request.error = "the worker was closed";
            m_QueueToLoad.Clear();
            Monitor.Pulse(m_QueueToLoad);
        }
    }

    void Run()
    {
        while (!m_Abort)
        {
            EncryptResourceLoader request;
            lock (m_QueueToLoad)
            {
                while (m_QueueToLoad.Count == 0 && !m_Abort) Monitor.Wait(m_QueueToLoad);
                if (m_Abort) return;
                request = m_QueueToLoad.Dequeue();
            }
            // An exception that escaped would end every later load.
            try { Do(request); }
            catch (Exception e)
            {
                Log.Exception(e);
                request.error = e.Message;
            }
        }
    }

    string Scrambled(string bundle) => ins == null ? null : ins.Get(bundle);

    void Do(EncryptResourceLoader request)
    {
        byte[] content = request.bytes;
        string path = request.assetBundlePath;
        // The part after packageBundles is looked up in ins: if ui/a is listed as x7,
        // packageBundles + ui/a becomes packageBundles + x7. Without a table or an entry the path
        // stays.
        if (path.StartsWith(m_StreamingAssetsPath, StringComparison.Ordinal) && path.Length > packageBundles.Length && Scrambled(path[packageBundles.Length..]) is { } scrambled)
            path = packageBundles + scrambled;
        var watch = Stopwatch.StartNew();
        if (content is null)
        {
            if (request.isEncry) Log.Warning("cost time,开始加载文本数据");
            try { content = Read(path, request.assetBundleName); }
            catch (Exception e) { Log.Error(string.Format("Loading asset bundle at path[{0}] error! {1}", path, e.Message)); }
            if (request.isEncry) Log.Warning("cost time,文本数据加载完成:" + watch.ElapsedMilliseconds + " ms");
        }
        if (request.isEncry)
        {
            Log.Warning("cost time,开始解文本数据");
            watch.Restart();
            try { content = ms_Decryptor(content, request.assetBundleName); }
            catch (Exception e)
            {
                Log.Error(string.Format("decrypt asset bundle {0} error! {1} |{2} |{3} |{4}", request.assetBundleName, path, m_StreamingAssetsPath, e.Message, e.StackTrace));
                request.error = e.Message;
                return;
            }
        }
        request.bytes = content;
        // Written after bytes: isDone is volatile, so a thread that sees it true also sees the
        // bytes. A failed decryption returns earlier and shows in error alone.
        request.isDone = true;
        if (request.isEncry) Log.Warning("cost time,解文本数据完成" + watch.ElapsedMilliseconds + " ms");
    }

    byte[] Read(string path, string bundle)
    {
        if (!path.StartsWith(m_StreamingAssetsPath, StringComparison.Ordinal)) return File.ReadAllBytes(path);
        // The bundle's scrambled name wins; else the path is cut after the package folder and one
        // separator, so a folder of 10 characters gives path[11..].
        string name = Scrambled(bundle) ?? path[(m_StreamingAssetsPath.Length + 1)..];
        byte[] content = PackageFiles.Read(name);
        // Changes the bytes in place. Files outside the package have returned above and are left
        // as read.
        if (m_BitX) ResKey.CalContent(content, content.Length, m_intBitX);
        return content;
    }
}
