namespace Ostrel.Common;

/// <summary>
/// The LZO1X block format: runs of literal bytes and copies from what is already there. Chunks of the game server and
/// stored battles use it.
/// </summary>
public static class Lzo
{
    const int NearDistance = 2048, MiddleDistance = 16384, FarDistance = 49151;
    const int HashBits = 14;

    /// <summary>Unpacks one whole block. Fails on damage, on a missing end mark, on bytes after it, and when the output is too small.</summary>
    /// <param name="input">The block, up to its last byte.</param>
    /// <param name="output">Takes the bytes.</param>
    /// <param name="written">How many were written, also after a failure.</param>
    public static bool Decompress(ReadOnlySpan<byte> input, Span<byte> output, out int written)
    {
        int from = 0, to = 0;
        // The literals after the last step: 0 to 3 belonged to a copy, 4 stands for a longer run. It tells what a small code means.
        int literals = 0;
        written = 0;

        if (input.Length > 0 && input[0] > 17)
        {
            int count = input[from++] - 17;
            if (!Literal(input, output, ref from, ref to, count)) return false;
            literals = Math.Min(count, 4);
        }
        while (from < input.Length)
        {
            written = to;
            int code = input[from++], length, distance;
            if (code < 16 && literals == 0)
            {
                length = code == 0 ? Long(input, ref from, 15) : code;
                if (length < 0 || !Literal(input, output, ref from, ref to, length + 3)) return false;
                literals = 4;
                continue;
            }
            int last;
            if (code < 16 || code >= 64)
            {
                if (from >= input.Length) return false;
                last = code;
                int high = input[from++];
                if (code >= 64) (length, distance) = ((code >> 5) + 1, (high << 3) + (code >> 2 & 7) + 1);
                else if (literals == 4) (length, distance) = (3, (high << 2) + (code >> 2) + NearDistance + 1);
                else (length, distance) = (2, (high << 2) + (code >> 2) + 1);
            }
            else
            {
                int most = code >= 32 ? 31 : 7;
                length = code & most;
                if (length == 0) length = Long(input, ref from, most);
                if (length < 0 || from + 2 > input.Length) return false;
                last = input[from];
                distance = input[from] >> 2 | input[from + 1] << 6;
                from += 2;
                length += 2;
                if (code >= 32) distance++;
                else
                {
                    distance += (code & 8) << 11;
                    if (distance == 0)
                    {
                        written = to;
                        return length == 3 && from == input.Length;
                    }
                    distance += MiddleDistance;
                }
            }
            if (distance > to || length > output.Length - to) return false;
            // Byte by byte: a copy may reach into what it writes.
            for (int end = to + length; to < end; to++) output[to] = output[to - distance];
            literals = last & 3;
            if (!Literal(input, output, ref from, ref to, literals)) return false;
        }
        written = to;
        return false;
    }

    static bool Literal(ReadOnlySpan<byte> input, Span<byte> output, ref int from, ref int to, int count)
    {
        if (count > input.Length - from || count > output.Length - to) return false;
        input.Slice(from, count).CopyTo(output[to..]);
        from += count;
        to += count;
        return true;
    }

    /// <summary>A length of its own bytes: 255 for each zero, then the rest. -1 when the input ends.</summary>
    static int Long(ReadOnlySpan<byte> input, ref int from, int start)
    {
        long length = start;
        while (from < input.Length)
        {
            byte next = input[from++];
            if (next != 0) return length + next > int.MaxValue - 16 ? -1 : (int)length + next;
            length += 255;
        }
        return -1;
    }

    public static byte[] Compress(ReadOnlySpan<byte> input)
    {
        // The worst case: literals only, one more byte for each 255, and the end mark.
        var output = new byte[input.Length + input.Length / 255 + 16];
        int to = 0, done = 0;
        var seen = new int[1 << HashBits];
        Array.Fill(seen, -1);
        for (int at = 0; at + 4 <= input.Length;)
        {
            uint four = BitConverter.ToUInt32(input[at..]);
            ref int slot = ref seen[four * 2654435761u >> 32 - HashBits];
            int before = slot;
            slot = at;
            if (before < 0 || at - before > FarDistance || BitConverter.ToUInt32(input[before..]) != four)
            {
                // Steps grow where nothing repeats, so that packed data passes quickly.
                at += 1 + (at - done >> 5);
                continue;
            }
            int length = 4 + input[(at + 4)..].CommonPrefixLength(input[(before + 4)..]);
            PutLiterals(output, ref to, input[done..at]);
            PutCopy(output, ref to, length, at - before);
            done = at += length;
        }
        PutLiterals(output, ref to, input[done..]);
        output[to++] = 16 | 1;
        to += 2;
        return output[..to];
    }

    static void PutLiterals(byte[] output, ref int to, ReadOnlySpan<byte> bytes)
    {
        int count = bytes.Length;
        if (count == 0) return;
        if (to == 0 && count <= 238) output[to++] = (byte)(17 + count);
        else if (count <= 3) output[to - 2] |= (byte)count;
        else if (count <= 18) output[to++] = (byte)(count - 3);
        else PutLong(output, ref to, 0, count - 18);
        bytes.CopyTo(output.AsSpan(to));
        to += count;
    }

    static void PutLong(byte[] output, ref int to, int code, int rest)
    {
        output[to++] = (byte)code;
        for (; rest > 255; rest -= 255) output[to++] = 0;
        output[to++] = (byte)rest;
    }

    static void PutCopy(byte[] output, ref int to, int length, int distance)
    {
        if (length <= 8 && distance <= NearDistance)
        {
            distance--;
            output[to++] = (byte)(length - 1 << 5 | (distance & 7) << 2);
            output[to++] = (byte)(distance >> 3);
            return;
        }
        bool middle = distance <= MiddleDistance;
        distance -= middle ? 1 : MiddleDistance;
        int code = middle ? 32 : 16 | distance >> 11 & 8, most = middle ? 33 : 9;
        if (length <= most) output[to++] = (byte)(code | length - 2);
        else PutLong(output, ref to, code, length - most);
        output[to++] = (byte)(distance << 2);
        output[to++] = (byte)(distance >> 6);
    }
}
