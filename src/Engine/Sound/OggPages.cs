using System.Buffers.Binary;

namespace Engine;

/// <summary>Walks through all pages of an ogg sound before the decoder does: that looks for the end of a damaged one for ever.</summary>
static class OggPages
{
    const int Head = 27, Kind = 5, Checksum = 22, Pieces = 26;
    const byte IsLast = 4;

    static readonly uint[] steps = [.. Enumerable.Range(0, 256).Select(static i =>
    {
        uint rest = (uint)i << 24;
        for (int bit = 0; bit < 8; bit++) rest = rest << 1 ^ ((rest & 0x80000000) != 0 ? 0x04c11db7u : 0);
        return rest;
    })];

    /// <exception cref="FormatException">A page is damaged, or the last one is missing.</exception>
    public static void Check(ReadOnlySpan<byte> file)
    {
        bool isWhole = false;
        for (int number = 1; file.Length > 0; number++)
        {
            int size = SizeOf(file);
            if (size > file.Length || BinaryPrimitives.ReadUInt32LittleEndian(file[Checksum..]) != Sum(file[..size]))
                throw new FormatException("the ogg sound is damaged on its page " + number);
            isWhole = (file[Kind] & IsLast) != 0;
            file = file[size..];
        }
        if (!isWhole) throw new FormatException("the ogg sound is cut off");
    }

    static int SizeOf(ReadOnlySpan<byte> file)
    {
        if (file.Length < Head || !file.StartsWith("OggS"u8) || file.Length < Head + file[Pieces]) return int.MaxValue;
        int size = Head + file[Pieces];
        foreach (byte piece in file.Slice(Head, file[Pieces])) size += piece;
        return size;
    }

    /// <summary>Of a page, in which the place of the sum itself counts as zeros.</summary>
    static uint Sum(ReadOnlySpan<byte> page)
    {
        uint sum = 0;
        for (int i = 0; i < page.Length; i++)
            sum = sum << 8 ^ steps[sum >> 24 ^ (i is >= Checksum and < Checksum + 4 ? 0u : page[i])];
        return sum;
    }
}
