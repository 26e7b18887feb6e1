using System.Collections;
using System.IO;
using System.Threading;
using ICSharpCode.SharpZipLib.Zip;
using Library = Ostrel.Script.Utility;

// Unpacking on a thread of its own, and the picture behind the update screen.
public partial class AssetsUpdator
{
    static readonly TimeSpan LongestStop = TimeSpan.FromSeconds(2);

    /// <summary>An archive to be unpacked.</summary>
    public class ZipData
    {
        public byte[] Data;

        /// <summary>Called on the unpacking thread, when all of it is unpacked.</summary>
        public Action callBack;
    }

    volatile bool isUnpackingStopped, hasUnpackFailed;

    void UnpackResToPersistentDataPath(byte[] data, Action callBack)
    {
        string target = PersistentFolder;
        m_ThreadUnpack ??= Background.Start("Unpacking", () => StartUnpackToPersistent(target));
        lock (m_QueueToUnpack)
        {
            m_QueueToUnpack.Enqueue(new ZipData { Data = data, callBack = callBack });
            Monitor.Pulse(m_QueueToUnpack);
        }
    }

    void StartUnpackToPersistent(object param)
    {
        string target = param as string;
        while (!ms_IsReady)
        {
            ZipData job;
            lock (m_QueueToUnpack)
            {
                while (m_QueueToUnpack.Count == 0 && !isUnpackingStopped) Monitor.Wait(m_QueueToUnpack);
                if (isUnpackingStopped) return;
                job = m_QueueToUnpack.Dequeue();
            }
            try
            {
                using var zip = new ZipInputStream(new MemoryStream(job.Data));
                if (Library.DecompressFile(zip, "", target)) job.callBack?.Invoke();
                else hasUnpackFailed = true;
            }
            catch (Exception e)
            {
                Engine.Log.Error(e.ToString());
                hasUnpackFailed = true;
            }
        }
    }

    void StopUnpacking()
    {
        if (m_ThreadUnpack is null) return;
        isUnpackingStopped = true;
        lock (m_QueueToUnpack) Monitor.PulseAll(m_QueueToUnpack);
        // Not longer: it may be in the middle of a large file.
        m_ThreadUnpack.Join(LongestStop);
        m_ThreadUnpack = null;
    }

    IEnumerator loadStreamingAssetsBg()
    {
        string path = Folders.package + "/updatehero1.png";
        Engine.Log.Info("loadStreamingAssetsBg: " + path);
        using Engine.WebRequest request = Engine.WebRequest.Get(path).Send();
        yield return request;
        if (request.error is not null)
        {
            Engine.Log.Error(request.error);
            yield break;
        }
        GameObject place = GameObject.Find("StartupCanvas/Bg/Model/UILoginBg/imgLoginBg");
        RawImage image = place == null ? null : place.GetComponent<RawImage>();
        Picture picture = Picture.FromFile(request.bytes);
        if (image == null || picture == null) yield break;
        image.texture = picture;
        image.enabled = true;
    }
}
