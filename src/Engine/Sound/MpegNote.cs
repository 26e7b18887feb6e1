using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// What encoders note in a first frame without sound: how many moments of silence they put before the sound and behind it.
/// The decoder reads it too, but forgets its own delay, so it gets the file without the note.
/// </summary>
/// <param name="start">The byte at which the sound's own frames begin.</param>
readonly record struct MpegNote(int start, int before, int behind)
{
    /// <summary>Moments by which every decoder is late.</summary>
    const int Delay = 529;

    // Thousands of bits a second, for the first version of the format and for those with half the rate and less.
    static readonly int[] full = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320, 0], half = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160, 0];
    static readonly int[] rates = [44100, 48000, 32000, 0];

    public static MpegNote Read(ReadOnlySpan<byte> file)
    {
        int at = 0;
        // Titles and pictures come first; their length has seven bits a byte.
        if (file.StartsWith("ID3"u8) && file.Length > 10) at = 10 + (file[6] << 21 | file[7] << 14 | file[8] << 7 | file[9]);
        var none = new MpegNote(0, Delay, 0);
        if (at < 0 || file.Length - at < 200) return none;
        ReadOnlySpan<byte> frame = file[at..];
        int version = frame[1] >> 3 & 3, rate = rates[frame[2] >> 2 & 3] >> (version == 3 ? 0 : version == 2 ? 1 : 2);
        int bits = (version == 3 ? full : half)[frame[2] >> 4];
        bool isMono = frame[3] >> 6 == 3;
        ReadOnlySpan<byte> note = frame[(version == 3 ? isMono ? 21 : 36 : isMono ? 13 : 21)..];
        // The decoder finds no frames then, and all would be silence.
        if (frame[0] == 0xff && frame[1] >= 0xe0 && rate != 0 && frame[2] >> 4 == 0) throw new FormatException("an mp3 sound with a free bit rate cannot be played; save it with a fixed one");
        if (frame[0] != 0xff || rate == 0 || bits == 0 || !(note.StartsWith("Info"u8) || note.StartsWith("Xing"u8))) return none;
        int size = (version == 3 ? 144000 : 72000) * bits / rate + (frame[2] >> 1 & 1);
        uint holds = BinaryPrimitives.ReadUInt32BigEndian(note[4..]);
        // The count of frames, of bytes, a table for seeking, and the quality, each where it is announced.
        int encoder = 8 + ((holds & 1) != 0 ? 4 : 0) + ((holds & 2) != 0 ? 4 : 0) + ((holds & 4) != 0 ? 100 : 0) + ((holds & 8) != 0 ? 4 : 0);
        if (size > frame.Length) return none;
        if (note.Length < encoder + 24 || note[encoder] == 0) return none with { start = at + size };
        ReadOnlySpan<byte> silence = note[(encoder + 21)..];
        return new MpegNote(at + size, (silence[0] << 4 | silence[1] >> 4) + Delay, Math.Max(0, ((silence[1] & 15) << 8 | silence[2]) - Delay));
    }
}
