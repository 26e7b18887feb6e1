/*
 * Reads arriving datagrams, each holding one or more segments, and updates both directions of the
 * conversation. Acknowledgements remove pieces from underWay and tune the resend timeout; pushed
 * pieces are sorted into early and move to ready once no number is missing. Nothing is sent from
 * here: answers are only noted, and the next Flush writes them.
 */
using System.Buffers.Binary;

namespace Ostrel.Base;

public sealed partial class Kcp
{
    const int LeastTimeout = 30, MostTimeout = 60000;

    readonly List<(uint number, uint time)> toAcknowledge = new();
    /// <summary>
    /// A smoothTrip of 0 means that nothing was measured yet; until then the timeout stays at 200.
    /// </summary>
    int smoothTrip, tripSpread, timeout = 200;

    /// <summary>Takes a datagram. False when it is none of this conversation or is damaged.</summary>
    public bool Input(ReadOnlySpan<byte> datagram)
    {
        // The highest number acknowledged in this datagram. Skips are counted once at the end, so
        // many acknowledgements in one datagram add only one skip to a piece.
        uint? newest = null;
        while (datagram.Length >= HeadLength)
        {
            if (BinaryPrimitives.ReadUInt32LittleEndian(datagram) != conversation) return false;
            var segment = new Segment
            {
                command = (Command)datagram[4],
                fragment = datagram[5],
                window = BinaryPrimitives.ReadUInt16LittleEndian(datagram[6..]),
                time = BinaryPrimitives.ReadUInt32LittleEndian(datagram[8..]),
                number = BinaryPrimitives.ReadUInt32LittleEndian(datagram[12..]),
                unacknowledged = BinaryPrimitives.ReadUInt32LittleEndian(datagram[16..]),
            };
            uint length = BinaryPrimitives.ReadUInt32LittleEndian(datagram[20..]);
            datagram = datagram[HeadLength..];
            // Segments before a damaged one have already taken effect and stay so.
            if (length > datagram.Length || segment.command is < Command.Push or > Command.TellWindow) return false;

            // Every command carries the sender's free room and the number it expects next, so all
            // pieces below that number are done, even if their own acknowledgements were lost.
            otherWindow = segment.window;
            while (underWay.First is { } first && Since(first.Value.number, segment.unacknowledged) < 0) underWay.RemoveFirst();
            switch (segment.command)
            {
                case Command.Ack:
                    // The time is our own, sent back. It is compared with the clock of the last
                    // Update, and a negative distance is ignored.
                    if (Since(now, segment.time) is >= 0 and var trip) Measure(trip);
                    Acknowledged(segment.number);
                    if (newest is null || Since(segment.number, newest.Value) > 0) newest = segment.number;
                    break;
                // A piece beyond the window gets no acknowledgement, so the other side sends it
                // again. An old one is acknowledged once more, as the first answer may be lost,
                // and Keep then drops it.
                case Command.Push when Since(segment.number, receiveNext) < ReceiveWindow:
                    toAcknowledge.Add((segment.number, segment.time));
                    segment.data = datagram[..(int)length].ToArray();
                    Keep(segment);
                    break;
                case Command.AskWindow:
                    tellWindow = true;
                    break;
            }
            // With nothing under way, the window starts at the next number to be given out.
            firstOpen = underWay.First?.Value.number ?? sendNext;
            datagram = datagram[(int)length..];
        }
        // Later pieces have arrived, so those before them are probably lost.
        if (newest is { } number)
            foreach (Segment open in underWay)
                if (Since(number, open.number) > 0) open.skipped++;
        return true;
    }

    void Acknowledged(uint number)
    {
        // The list is in order of numbers, so the search can stop once it has passed the wanted
        // one.
        for (LinkedListNode<Segment> node = underWay.First; node is not null && Since(node.Value.number, number) <= 0; node = node.Next)
            if (node.Value.number == number)
            {
                underWay.Remove(node);
                return;
            }
    }

    /// <summary>Puts a piece into its place, once.</summary>
    void Keep(Segment segment)
    {
        if (Since(segment.number, receiveNext) < 0) return;
        // The search starts at the end because pieces mostly come in order.
        LinkedListNode<Segment> before = early.Last;
        while (before is not null && Since(before.Value.number, segment.number) > 0) before = before.Previous;
        if (before?.Value.number == segment.number) return;
        if (before is null) early.AddFirst(segment);
        else early.AddAfter(before, segment);
        MoveReady();
    }

    /// <summary>Waits for an answer about as long as answers take.</summary>
    void Measure(int trip)
    {
        if (smoothTrip == 0) (smoothTrip, tripSpread) = (trip, trip / 2);
        else
        {
            tripSpread = (3 * tripSpread + Math.Abs(trip - smoothTrip)) / 4;
            // At least 1, because 0 stands for no measurement.
            smoothTrip = Math.Max(1, (7 * smoothTrip + trip) / 8);
        }
        // A first trip of 100 gives a spread of 50 and a timeout of 300; a second of 60 gives 47,
        // a smooth trip of 95 and a timeout of 283.
        timeout = Math.Clamp(smoothTrip + Math.Max(Interval, 4 * tripSpread), LeastTimeout, MostTimeout);
    }
}
