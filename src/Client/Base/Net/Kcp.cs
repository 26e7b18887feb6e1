namespace Ostrel.Base;

/// <summary>
/// One conversation of the KCP protocol: whole messages, in order and none lost, over datagrams that may be. It is tuned for
/// quick answers and leaves out congestion control. Times are milliseconds on the caller's clock.
/// </summary>
/// <param name="conversation">Both sides use the same number.</param>
/// <param name="output">Sends a datagram: a buffer that is used again, and its length.</param>
public sealed partial class Kcp(uint conversation, Action<byte[], int> output)
{
    enum Command : byte { Push = 81, Ack = 82, AskWindow = 83, TellWindow = 84 }

    sealed class Segment
    {
        public Command command;
        /// <summary>How many pieces of the same message follow.</summary>
        public byte fragment;
        public ushort window;
        public uint time, number, unacknowledged;
        public byte[] data = [];

        public uint resendAt, timeout;
        public int skipped, sent;
    }

    const int HeadLength = 24, DatagramLength = 1400, PieceLength = DatagramLength - HeadLength;
    const int SendWindow = 32, ReceiveWindow = 128;

    // As they go through a message's life: waiting for the window, on the way; come out of order, ready to be read.
    readonly Queue<Segment> toSend = new();
    readonly LinkedList<Segment> underWay = new(), early = new();
    readonly Queue<Segment> ready = new();

    uint sendNext, receiveNext;

    /// <summary>The first number that the other side has not acknowledged.</summary>
    uint firstOpen;
    uint otherWindow = ReceiveWindow;
    bool tellWindow;

    /// <summary>Cuts a message into pieces and queues them. False when it is too long for the other side's window.</summary>
    public bool Send(ReadOnlySpan<byte> message)
    {
        int pieces = Math.Max(1, (message.Length + PieceLength - 1) / PieceLength);
        if (pieces >= ReceiveWindow) return false;
        for (int i = 0; i < pieces; i++)
        {
            ReadOnlySpan<byte> piece = message[(i * PieceLength)..Math.Min(message.Length, (i + 1) * PieceLength)];
            toSend.Enqueue(new Segment { command = Command.Push, fragment = (byte)(pieces - i - 1), data = piece.ToArray() });
        }
        return true;
    }

    /// <summary>The length of the next complete message, or -1.</summary>
    public int PeekSize()
    {
        if (!ready.TryPeek(out Segment first) || ready.Count < first.fragment + 1) return -1;
        int size = 0;
        foreach (Segment piece in ready)
        {
            size += piece.data.Length;
            if (piece.fragment == 0) break;
        }
        return size;
    }

    /// <summary>Takes the next complete message into a buffer that has room for it; returns its length, or -1.</summary>
    public int Receive(Span<byte> buffer)
    {
        int size = PeekSize();
        if (size < 0) return -1;
        bool wasFull = ready.Count >= ReceiveWindow;
        for (Segment piece = null; piece is not { fragment: 0 };)
        {
            piece = ready.Dequeue();
            piece.data.CopyTo(buffer);
            buffer = buffer[piece.data.Length..];
        }
        MoveReady();
        // The other side may have stopped because there was no room.
        tellWindow |= wasFull && ready.Count < ReceiveWindow;
        return size;
    }

    void MoveReady()
    {
        while (early.First?.Value is { } next && next.number == receiveNext && ready.Count < ReceiveWindow)
        {
            early.RemoveFirst();
            ready.Enqueue(next);
            receiveNext++;
        }
    }

    /// <summary>The distance between two numbers that may have passed the end of their 32 bits.</summary>
    static int Since(uint later, uint earlier) => (int)(later - earlier);
}
