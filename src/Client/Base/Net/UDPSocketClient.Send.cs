/*
 * Sends datagrams on a thread of its own, so that the caller does not wait for the socket.
 * PushSend copies the bytes into a pooled buffer and queues it under the lock of m_QueueToSend;
 * ThreadSend sends it and hands the buffer back through m_oSendDataSwap, whose Update on the
 * pushing side returns it to the pool. That way back allows for one pushing thread only.
 */
using System.Net.Sockets;
using System.Threading;

namespace Ostrel.Base;

public partial class UDPSocketClient
{
    const int IdleMilliseconds = 2000, JoinMilliseconds = 500;

    readonly ThreadDataSwap m_oSendDataSwap = new();
    readonly Queue<QueueNode<ByteData>> m_QueueToSend = new();
    Thread m_ThreadSend;
    volatile bool m_bRunSend, m_Abort;

    void PushSend(byte[] data, int nLen)
    {
        // Used buffers go back first, so that Aloc can find them.
        m_oSendDataSwap.Update();
        QueueNode<ByteData> node = m_oSendDataSwap.Aloc(nLen);
        Buffer.BlockCopy(data, 0, node.item.data, 0, nLen);
        node.item.nLen = nLen;
        lock (m_QueueToSend)
        {
            m_QueueToSend.Enqueue(node);
            Monitor.Pulse(m_QueueToSend);
        }
    }

    void ThreadSend(UdpClient socket)
    {
        while (!m_Abort)
            try
            {
                QueueNode<ByteData> node;
                lock (m_QueueToSend)
                {
                    // An "if" is enough: waking without a message, after the 2000 ms or otherwise,
                    // leaves node null, and a sign of life goes out.
                    if (m_QueueToSend.Count == 0 && !m_Abort) Monitor.Wait(m_QueueToSend, IdleMilliseconds);
                    if (m_Abort) break;
                    m_QueueToSend.TryDequeue(out node);
                }
                if (node is null)
                {
                    // The main thread is held up, by a load perhaps; the server should not give up.
                    byte[] sign = mConnectSucceed ? mHeartPack : mHandshakePack;
                    socket.Send(sign, sign.Length);
                    continue;
                }
                int sent = socket.Send(node.item.data, node.item.nLen);
                if (sent < node.item.nLen) Log.Error("Send message error: num==" + sent + " " + node.item.nLen);
                m_oSendDataSwap.Recycle(ref node);
            }
            // Nobody listened to an earlier datagram; the next ones may arrive.
            catch (SocketException) { }
            catch (Exception e)
            {
                if (!m_Abort) Log.Exception(e);
                break;
            }
        m_bRunSend = false;
    }
}
