/*
 * Drives the connection from update, which takes the current time. Until a first datagram names
 * the conversation, Connect repeats the handshake; from then on datagrams from mRecvQueue go
 * through mKcp, and HandOver gives whole messages to the sink. What mKcp has to send leaves
 * through PushSend. The sink may end the connection inside a callback, so mKcp can be null
 * afterwards.
 */
using System.Buffers.Binary;
using System.IO;

namespace Ostrel.Base;

public partial class UDPSocketClient
{
    // Times wrap around, so they are compared by their differences.
    void update(uint current)
    {
        mCurFrame++;
        if (mInConnectStage) Connect(current);
        if (!mConnectSucceed) return;
        process_recv_queue();
        // At current 5 and a next time of 4294967290 the difference wraps to 11, so the update is
        // due; the other way round it is -11 and waits.
        if (mKcp is not null && (mNeedUpdateFlag || (int)(current - mNextUpdateTime) >= 0))
        {
            mKcp.Update(current);
            mNextUpdateTime = mKcp.NextUpdate(current);
            mNeedUpdateFlag = false;
        }
        // Both limits must pass, as one long frame uses up the time but not the frames. iclock()
        // may also read later than current, which wraps the difference to a huge number; the frame
        // count of 0 then holds the timeout back.
        if (current - mLastReceiveTime > RECEIVE_TIMEOUT && mCurFrame - mLasRecieveFrame > RECEIVE_FRAME_OUT)
        {
            PushSend(mDisconnectPack, mDisconnectPack.Length);
            Log.Warning("send disconnect data....");
            Fail(SOCKET_ERROR.SOCKET_ERROR_CLIENT_HANDSHAKE_TIMEOUT);
            return;
        }
        if (current - mLastSendTime <= RESEND_HEART) return;
        mLastSendTime = current;
        PushSend(mHeartPack, mHeartPack.Length);
    }

    void Connect(uint current)
    {
        if (current - mConnectStartTime > CONNECT_TIMEOUT)
        {
            mInConnectStage = false;
            Fail(SOCKET_ERROR.SOCKET_ERROR_CONNECT_FAIL);
            return;
        }
        if (current - mLastSendTime > RESEND_CONNECT)
        {
            mLastSendTime = current;
            PushSend(mHandshakePack, mHandshakePack.Length);
        }
        process_connect_packet();
        // Keeps the receive timeout from running while connecting.
        mLastReceiveTime = current;
        mLasRecieveFrame = mCurFrame;
    }

    void Fail(SOCKET_ERROR reason)
    {
        if (m_socketSink is not { } sink) return;
        Disconnect();
        sink.OnConnectError(m_nSocketID, reason);
    }

    void process_connect_packet()
    {
        mRecvQueue.Switch();
        if (mRecvQueue.Empty()) return;
        byte[] answer = mRecvQueue.Pop();
        // Too short an answer reads as 0, which is refused; the bytes 01 00 00 00 give 1.
        uint conversation = answer.Length < 4 ? 0 : BinaryPrimitives.ReadUInt32LittleEndian(answer);
        if (conversation == 0) throw new InvalidDataException("inlvaid connect back packet");
        init_kcp(conversation);
        mInConnectStage = false;
        mConnectSucceed = true;
        m_socketSink?.OnConnect(m_nSocketID);
    }

    void init_kcp(uint conv) => mKcp = new Kcp(conv, PushSend);

    void process_recv_queue()
    {
        mRecvQueue.Switch();
        bool any = !mRecvQueue.Empty();
        while (!mRecvQueue.Empty())
        {
            byte[] datagram = mRecvQueue.Pop();
            mNeedUpdateFlag = true;
            if (datagram.Length > 4)
            {
                mKcp.Input(datagram);
                HandOver();
                // Its listener may have ended the connection.
                if (mKcp is null) return;
            }
            else if (datagram.Length == 4 && BinaryPrimitives.ReadUInt32LittleEndian(datagram) == m_nDisconnectError)
            {
                Log.Warning("recive disconnect data....");
                if (m_socketSink is null) break;
                mConnectSucceed = false;
                m_socketSink.OnConnectError(m_nSocketID, SOCKET_ERROR.SOCKET_ERROR_SERVER_HANDSHAKE_DISCONNECT);
                break;
            }
        }
        if (!any) return;
        // Even a datagram that is neither payload nor a disconnect sign restarts the timeout.
        mLastReceiveTime = iclock();
        mLasRecieveFrame = mCurFrame;
    }

    void HandOver()
    {
        // PeekSize is below 0 when no whole message waits. The buffer serves the next message too,
        // so the sink must be done with the bytes when OnReceive returns.
        while (mKcp is not null && mKcp.PeekSize() is >= 0 and var size)
        {
            if (size > recievebuffer.Length) Array.Resize(ref recievebuffer, size);
            mKcp.Receive(recievebuffer);
            if (size > 0) m_socketSink?.OnReceive(m_nSocketID, recievebuffer, 0, size);
        }
    }
}
