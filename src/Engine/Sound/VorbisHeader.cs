using System.IO;

namespace Engine;

/// <summary>
/// Looks through the head of an ogg sound before the decoder does: that takes memory and time for any number it reads there,
/// which a few damaged bytes can turn into gigabytes and hours.
/// </summary>
ref struct VorbisHeader
{
    /// <summary>Values in all code books together; encoders write some hundred thousand at most.</summary>
    const long MostValues = 1 << 22;

    readonly ReadOnlySpan<byte> packet;
    long at;

    VorbisHeader(ReadOnlySpan<byte> packet, int start)
    {
        this.packet = packet;
        at = start * 8L;
    }

    /// <exception cref="FormatException">The head is cut off or announces what cannot be.</exception>
    public static void Check(ReadOnlySpan<byte> file)
    {
        List<byte[]> packets = Packets(file, 3);
        // Each begins with its kind and "vorbis".
        const int name = 7;
        new VorbisHeader(packets[1], name).Comments();
        new VorbisHeader(packets[2], name).Books();
    }

    static List<byte[]> Packets(ReadOnlySpan<byte> file, int count)
    {
        const int head = 27;
        var packets = new List<byte[]>();
        var packet = new MemoryStream();
        while (file.Length > head && file.StartsWith("OggS"u8))
        {
            int pieces = file[head - 1], from = head + pieces;
            for (int i = 0; i < pieces && from <= file.Length; i++)
            {
                int size = file[head + i];
                if (size > file.Length - from) throw Damaged();
                packet.Write(file.Slice(from, size));
                from += size;
                if (size == 255) continue;
                packets.Add(packet.ToArray());
                if (packets.Count == count) return packets;
                packet.SetLength(0);
            }
            if (from > file.Length) break;
            file = file[from..];
        }
        throw Damaged();
    }

    static FormatException Damaged() => new("the head of the ogg sound is damaged");

    /// <summary>Bits are taken from the low end of each byte.</summary>
    uint Bits(int count)
    {
        if (at + count > packet.Length * 8L) throw Damaged();
        uint value = 0;
        for (int i = 0; i < count; i++, at++) value |= (uint)(packet[(int)(at >> 3)] >> (int)(at & 7) & 1) << i;
        return value;
    }

    void Skip(long bits) => at = bits <= packet.Length * 8L - at ? at + bits : throw Damaged();

    void Comments()
    {
        Skip(Bits(32) * 8L);
        for (uint left = Bits(32); left > 0; left--) Skip(Bits(32) * 8L);
    }

    void Books()
    {
        long values = 0;
        for (uint left = Bits(8) + 1; left > 0; left--)
        {
            Skip(24);
            uint width = Bits(16), entries = Bits(24);
            values += Math.Max(1, width) * (long)entries;
            if (values > MostValues) throw Damaged();
            Lengths(entries);
            uint kind = Bits(4);
            if (kind == 0) continue;
            Skip(64);
            uint bits = Bits(4) + 1;
            Skip(1 + bits * (kind == 1 ? Roots(entries, width) : entries * (long)width));
        }
    }

    void Lengths(uint entries)
    {
        const int length = 5;
        if (Bits(1) != 0)
        {
            Skip(length);
            for (uint done = 0; done < entries;)
            {
                uint next = Bits(32 - System.Numerics.BitOperations.LeadingZeroCount(entries - done));
                if (next > entries - done) throw Damaged();
                // Some lengths may have no entries, but not for ever: the bits run out.
                done += next;
            }
        }
        else if (Bits(1) == 0) Skip(length * (long)entries);
        else
            for (uint i = 0; i < entries; i++)
                if (Bits(1) != 0) Skip(length);
    }

    /// <summary>The largest number whose power of the width does not exceed the entries.</summary>
    static long Roots(uint entries, uint width)
    {
        if (width == 0) throw Damaged();
        long root = (long)Math.Pow(entries, 1.0 / width) + 1;
        while (Math.Pow(root, width) > entries) root--;
        return root;
    }
}
