using System.Threading;
using Ostrel.Base;

namespace Ostrel.Script;

public partial class Net
{
    /// <summary>How an attempt to connect went, or how a connection ended.</summary>
    sealed record Result(ConnectErrorCode code, SOCKET_ERROR reason);

    /// <summary>
    /// What the threads of one connection share with the main thread. Each connection has its own, so a late thread of a
    /// former one cannot disturb the next, and its queues need no lock.
    /// </summary>
    sealed class Link
    {
        public readonly uint id;
        public volatile bool isConnected;
        public volatile SOCKET_ERROR m_eReason;
        Result m_ConnErrorCode;

        public readonly ThreadQueue<NetData> m_oRecieveQueue = new(), m_oRecieveRecycle = new(), m_oSendRecycle = new();
        public readonly MemPool m_oRecieveMemPool = new();

        public Link(uint id)
        {
            this.id = id;
            foreach (ThreadQueue<NetData> queue in (ThreadQueue<NetData>[])[m_oRecieveQueue, m_oRecieveRecycle, m_oSendRecycle]) queue.Create();
            m_oRecieveMemPool.Create();
        }

        /// <summary>Only the last note since the previous frame is read.</summary>
        public void Note(ConnectErrorCode code, SOCKET_ERROR reason)
        {
            m_eReason = reason;
            Volatile.Write(ref m_ConnErrorCode, new Result(code, reason));
        }

        public Result TakeNote() => Interlocked.Exchange(ref m_ConnErrorCode, null);
    }
}
