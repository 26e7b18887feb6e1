/*
 * Turns the bytes of an ogg, mp3 or wav sound into a SoundClip of 16-bit samples, and writes a
 * clip back as wav. Decode picks the way by the first bytes and turns failures on that way into a
 * FormatException. Ogg and mp3 open a library reader and go through Make, which sizes the clip
 * from the announced length and gives it a delegate that fills it piece by piece; wav samples are
 * copied in one go.
 */
using System.Buffers.Binary;
using System.IO;
using System.Runtime.InteropServices;
using NLayer;
using NVorbis;

namespace Engine;

/// <summary>Decodes sound files. Their first bytes tell what they are: many are called ".mp3", whatever is inside.</summary>
public static class SoundFile
{
    /// <exception cref="FormatException">The data is damaged or of no known kind.</exception>
    public static SoundClip Decode(byte[] bytes)
    {
        try
        {
            if (Begins(bytes, "OggS"u8)) return Vorbis(bytes);
            if (Begins(bytes, "RIFF"u8)) return Wave(bytes);
            // An mp3 starts with a tag or straight with a frame, whose first eleven bits are set:
            // 0xff, then for instance 0xfb, of which the mask leaves 0xe0.
            if (Begins(bytes, "ID3"u8) || (bytes.Length > 1 && bytes[0] == 0xff && (bytes[1] & 0xe0) == 0xe0)) return Mpeg(bytes);
        }
        // The decoders answer damaged data with whatever happens to fail first.
        catch (Exception e) when (e is not FormatException) { throw new FormatException("the sound is damaged: " + e.Message, e); }
        throw new FormatException("this is no ogg, mp3 or wav sound");
    }

    static bool Begins(ReadOnlySpan<byte> bytes, ReadOnlySpan<byte> with) => bytes.StartsWith(with);

    static SoundClip Vorbis(byte[] bytes)
    {
        OggPages.Check(bytes);
        VorbisHeader.Check(bytes);
        var reader = new VorbisReader(new MemoryStream(bytes));
        // The decoder makes noise of them.
        if (reader.Channels == 6) throw new FormatException("an ogg sound with six channels cannot be played; save it with two");
        return Make(reader, reader.ReadSamples, reader.Channels, reader.SampleRate, reader.TotalSamples, bytes.Length);
    }

    static SoundClip Mpeg(byte[] bytes)
    {
        MpegNote note = MpegNote.Read(bytes);
        var reader = new MpegFile(new MemoryStream(bytes, note.start, bytes.Length - note.start));
        // At least 1, because it divides below. The note counts frames but the reader single
        // floats: 1000 frames to drop are 2000 floats in stereo. They are read and forgotten
        // before Make takes over the reader.
        int channels = Math.Max(1, reader.Channels), silent = note.before * channels;
        var silence = new float[silent];
        while (silent > 0 && reader.ReadSamples(silence, 0, silent) is > 0 and var count) silent -= count;
        // The length comes in bytes of floats: 80000 in stereo are 10000 frames, less those
        // dropped at both ends.
        return Make(reader, reader.ReadSamples, reader.Channels, reader.SampleRate, reader.Length / (sizeof(float) * channels) - note.before - note.behind, bytes.Length);
    }

    /// <summary>Decodes the first seconds; longer sounds go on beside the game, which would otherwise stand still for their music.</summary>
    static SoundClip Make(IDisposable reader, Func<float[], int, int, int> read, int channels, int rate, long frames, int size)
    {
        const int secondsNow = 2, mostFramesAByte = 1000;
        if (frames <= 0) throw new FormatException("the sound holds no samples");
        // Memory for the whole clip is taken below, so the announced length is held against the
        // file: 100 bytes may give 100,000 frames at most. The second limit keeps frames times two
        // channels within an int.
        if (frames > (long)size * mostFramesAByte || frames > int.MaxValue / 4) throw new FormatException("the sound says that it is " + frames / rate + " seconds long, which cannot be");
        int kept = Math.Min(2, channels);
        var part = new float[8192 * channels];
        var clip = new SoundClip(new short[frames * kept], kept, rate);
        // Positions and the returned count are in shorts of the clip, the reader's in floats of
        // all its channels. With four channels, 10 shorts left are 5 frames, so 20 floats are
        // asked for and the first two of each four kept.
        clip.Decode(at =>
        {
            // Asked for more, the ogg decoder never comes back from an end that lies before the last packet.
            int count = read(part, 0, Math.Min(part.Length, (clip.raw.Length - at) / kept * channels)), to = at;
            for (int i = 0; i < count; i++)
                if (i % channels < 2) clip.raw[to++] = Whole(part[i]);
            return to - at;
        }, secondsNow * rate * kept, reader.Dispose);
        return clip;
    }

    /// <summary>
    /// Decoded samples can overshoot full scale and would wrap round in the cast without the clamp.
    /// 1 becomes 32767 and −1 becomes −32767.
    /// </summary>
    internal static short Whole(float sample) => (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);

    static SoundClip Wave(byte[] bytes)
    {
        int channels = 0, rate = 0;
        for (int at = 12; at + 8 <= bytes.Length;)
        {
            ReadOnlySpan<byte> name = bytes.AsSpan(at, 4);
            int size = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(at + 4));
            at += 8;
            if (size < 0) break;
            if (name.SequenceEqual("fmt "u8))
            {
                ReadOnlySpan<byte> format = bytes.AsSpan(at, 16);
                channels = format[2];
                rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]);
                if (format[0] != 1 || format[14] != 16) throw new FormatException("only wav sounds with plain 16-bit samples can be played");
            }
            else if (name.SequenceEqual("data"u8) && channels > 0)
            {
                // Takes what is really there if the block claims more, and only whole frames: 10
                // bytes in stereo give 10 / 4 * 2 = 4 samples.
                var samples = new short[Math.Min(size, bytes.Length - at) / (2 * channels) * channels];
                MemoryMarshal.Cast<byte, short>(bytes.AsSpan(at))[..samples.Length].CopyTo(samples);
                return new SoundClip(samples, channels, rate);
            }
            // Blocks begin at even places.
            at += size + (size & 1);
        }
        throw new FormatException("the wav sound is cut off");
    }

    /// <summary>The clip as a wav file.</summary>
    public static byte[] ToWave(SoundClip clip)
    {
        int size = clip.samples.Length * 2;
        var bytes = new byte[44 + size];
        "RIFF"u8.CopyTo(bytes);
        Write(4, 36 + size);
        "WAVEfmt "u8.CopyTo(bytes.AsSpan(8));
        Write(16, 16);
        // Two 16-bit fields in one write, the low half first: kind 1, then the channels. Stereo
        // gives 0x00020001.
        Write(20, 1 | clip.channels << 16);
        Write(24, clip.rate);
        Write(28, clip.rate * clip.channels * 2);
        Write(32, clip.channels * 2 | 16 << 16);
        "data"u8.CopyTo(bytes.AsSpan(36));
        Write(40, size);
        for (int i = 0; i < clip.samples.Length; i++) BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(44 + i * 2), clip.samples[i]);
        return bytes;

        void Write(int at, int value) => BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(at), value);
    }
}
