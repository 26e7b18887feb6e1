using System.IO;

namespace Ostrel.Base;

/// <summary>Hands out one open stream a file at a time.</summary>
[ScriptSlots]
public class FSMgr
{
    public class FileStreamVO
    {
        public int mReference;
        public FileStream mFs;
    }

    static FSMgr instance;
    static readonly Dictionary<string, FileStreamVO> cacheDic = new();
    readonly object m_lockObj = new();

    public static FSMgr Instance => instance ??= new FSMgr();

    /// <summary>The file's stream, or null while somebody else holds it or it cannot be opened.</summary>
    public FileStream Get(string path)
    {
        if (string.IsNullOrEmpty(path)) return null;
        lock (m_lockObj)
        {
            if (!cacheDic.TryGetValue(path, out FileStreamVO entry) || entry is null) cacheDic[path] = entry = new FileStreamVO();
            if (entry.mReference >= 1)
            {
                GameObjectPool.PrintError("FilsStream Get mReference >= 1：" + path);
                return null;
            }
            if (entry.mFs is { CanWrite: false })
            {
                entry.mFs.Close();
                entry.mFs = null;
            }
            try
            {
                if (entry.mFs is null)
                {
                    Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path)));
                    entry.mFs = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.Read);
                }
            }
            catch (Exception e)
            {
                Log.Error(e.ToString());
                return null;
            }
            entry.mReference++;
            return entry.mFs;
        }
    }

    public void Return(string path, FileStream fs)
    {
        lock (m_lockObj)
        {
            // A return without a hand-out must not count below 0, or two holders could share a stream.
            if (!cacheDic.TryGetValue(path, out FileStreamVO entry) || entry is null || entry.mReference == 0)
            {
                Log.Info(string.Format("Return false:{0}", path));
                return;
            }
            if (--entry.mReference > 0) return;
            cacheDic[path] = null;
            // Writes what is left, which a full disk refuses. The file's check tells then.
            Guard.Run(entry.mFs.Close);
        }
    }

    public bool IsFree(string path)
    {
        if (string.IsNullOrEmpty(path)) return false;
        lock (m_lockObj) return !cacheDic.TryGetValue(path, out FileStreamVO entry) || entry is null || entry.mReference == 0;
    }

    // Kept: true means free, against its name; unknown paths are false.
    public bool isOccupate(string path)
    {
        lock (m_lockObj) return cacheDic.TryGetValue(path, out FileStreamVO entry) && entry is { mReference: 0 };
    }

    /// <summary>Deletes a file while nobody holds it and nobody can take it, unless it turned out to be wanted meanwhile.</summary>
    public void DeleteIfFree(string path, Func<bool> isWanted = null)
    {
        lock (m_lockObj)
            if (IsFree(path) && isWanted?.Invoke() != true) Guard.Run(File.Delete, path);
    }

    public void Dispose()
    {
        lock (m_lockObj)
        {
            foreach (FileStreamVO entry in cacheDic.Values)
                if (entry?.mFs is { } fs) Guard.Run(fs.Close);
            cacheDic.Clear();
        }
    }

    public void Print()
    {
        lock (m_lockObj)
            foreach (FileStreamVO entry in cacheDic.Values)
                if (entry?.mFs is { } fs) Log.Error(string.Format("Fsmgr error:{0}:{1}", fs.Name, entry.mReference));
    }
}
