using System.IO;

namespace Ostrel.Base;

public partial class BgDownloadMgr
{
    /// <summary>One download and the file it fills.</summary>
    public class DownloadData
    {
        public uint Taskid;

        /// <summary>What the file's CRC-32 must be; 0 when only its length counts.</summary>
        public long Crc;

        /// <summary>What it is, once the file was read.</summary>
        public uint CrcCalculator;
        public string Url, FullPath, InfoPath;

        /// <summary>The file's length as the server's first answer has it, and as the list has it.</summary>
        public long Length, recLength;

        /// <summary>What was on disk at the start and every byte that came since.</summary>
        public long Offset;
        public string AbName;

        /// <summary>What is on disk can never become the server's file.</summary>
        public volatile bool isUseless;

        /// <summary>The disk did not take all that came.</summary>
        public volatile bool isNotKept;
        public FileStream DataFs;

        /// <summary>Waits for the start of a prepared download.</summary>
        public Task mTask;

        public DownloadData(uint id, string url, string fullPath, FileStream fs, string abName, long crc, Task task)
        {
            (Taskid, Url, FullPath, DataFs, AbName, Crc, mTask) = (id, url, fullPath, fs, abName, crc, task);
            Offset = fs.Length;
        }

        public bool isValid() => Crc == 0 || Crc == CrcCalculator;

        public void Start()
        {
            if (mTask is not null) DownloadMgr.Instance.Request(mTask);
        }
    }
}
