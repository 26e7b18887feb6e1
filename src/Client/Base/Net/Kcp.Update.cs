/*
 * Sends everything the conversation owes, driven by the caller's clock. Update decides whether a
 * flush is due; Flush then writes acknowledgements, window questions and answers, and new or
 * overdue pieces, in that order. Write gathers them in one shared datagram, which Emit hands to
 * output when the next segment would not fit and at the end.
 */
using System.Buffers.Binary;

namespace Ostrel.Base;

public sealed partial class Kcp
{
    const int Interval = 10, ResendAfterSkips = 2, FirstProbe = 7000, LastProbe = 120000;

    readonly byte[] datagram = new byte[DatagramLength];
    int used;
    uint now, flushAt, probeAt;
    int probeWait;
    bool begun;

    /// <summary>Sends what is due. Call it when <see cref="NextUpdate"/> says so, or after new data.</summary>
    public void Update(uint current)
    {
        now = current;
        // A clock that jumped starts anew.
        if (!begun || Math.Abs((long)Since(now, flushAt)) >= 10000) flushAt = now;
        begun = true;
        // Even a call that comes too early has set the clock that Input measures trips with.
        if (Since(now, flushAt) < 0) return;
        flushAt += Interval;
        // After a long pause the missed flushes are not made up: with flushAt 100 and now 135, the
        // next is at 145, not 110.
        if (Since(now, flushAt) >= 0) flushAt = now + Interval;
        Flush();
    }

    public uint NextUpdate(uint current)
    {
        if (!begun || Math.Abs((long)Since(current, flushAt)) >= 10000) return current;
        // Sleeps at most until the next flush, or less if a piece must be sent again sooner.
        int wait = Math.Min(Interval, Since(flushAt, current));
        foreach (Segment open in underWay) wait = Math.Min(wait, Since(open.resendAt, current));
        return current + (uint)Math.Max(0, wait);
    }

    void Flush()
    {
        foreach ((uint number, uint time) in toAcknowledge) Write(new Segment { command = Command.Ack, number = number, time = time });
        toAcknowledge.Clear();
        AskForRoom();
        if (tellWindow) Write(new Segment { command = Command.TellWindow });
        tellWindow = false;

        // The first number that may not be sent yet. With firstOpen 40 and room for 10 on the
        // other side, 49 is the last one allowed.
        uint end = firstOpen + Math.Min(SendWindow, otherWindow);
        while (Since(sendNext, end) < 0 && toSend.TryDequeue(out Segment next))
        {
            next.number = sendNext++;
            // Due at once, so the loop below sends it for the first time.
            next.resendAt = now;
            underWay.AddLast(next);
        }
        foreach (Segment open in underWay)
        {
            bool late = Since(now, open.resendAt) >= 0;
            // A piece goes out when its time is up, or early when two datagrams have acknowledged
            // later pieces.
            if (!late && open.skipped < ResendAfterSkips) continue;
            // Each silence makes the next one half as long again.
            if (open.sent == 0) open.timeout = (uint)timeout;
            else if (late) open.timeout += open.timeout / 2;
            open.sent++;
            // An early resend keeps its timeout and needs two new skips before the next; only
            // silence lengthens the wait, as from 200 to 300 to 450.
            open.skipped = 0;
            open.resendAt = now + open.timeout;
            open.time = now;
            Write(open);
        }
        Emit();
    }

    /// <summary>The answer that tells of new room may have been lost, so from time to time a full side is asked.</summary>
    void AskForRoom()
    {
        if (otherWindow != 0)
        {
            probeWait = 0;
            return;
        }
        if (probeWait != 0 && Since(now, probeAt) < 0) return;
        if (probeWait != 0) Write(new Segment { command = Command.AskWindow });
        // The first call at zero room only starts the wait. Questions then follow after 7000,
        // 10500 and 15750, up to 120000 apart.
        probeWait = probeWait == 0 ? FirstProbe : Math.Min(LastProbe, probeWait + probeWait / 2);
        probeAt = now + (uint)probeWait;
    }

    void Write(Segment segment)
    {
        // A full piece of 1376 bytes takes a datagram for itself, while 58 bare acknowledgements
        // of 24 bytes fit into one.
        if (used + HeadLength + segment.data.Length > DatagramLength) Emit();
        Span<byte> head = datagram.AsSpan(used);
        BinaryPrimitives.WriteUInt32LittleEndian(head, conversation);
        head[4] = (byte)segment.command;
        head[5] = segment.fragment;
        // Room is counted in pieces that wait to be read; 0 tells the other side to stop.
        BinaryPrimitives.WriteUInt16LittleEndian(head[6..], (ushort)Math.Max(0, ReceiveWindow - ready.Count));
        BinaryPrimitives.WriteUInt32LittleEndian(head[8..], segment.time);
        BinaryPrimitives.WriteUInt32LittleEndian(head[12..], segment.number);
        // Each segment, whatever its command, thus acknowledges all pieces below this number.
        BinaryPrimitives.WriteUInt32LittleEndian(head[16..], receiveNext);
        BinaryPrimitives.WriteInt32LittleEndian(head[20..], segment.data.Length);
        segment.data.CopyTo(head[HeadLength..]);
        used += HeadLength + segment.data.Length;
    }

    void Emit()
    {
        if (used > 0) output(datagram, used);
        used = 0;
    }
}
