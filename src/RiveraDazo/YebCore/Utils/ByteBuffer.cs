using System.Buffers.Binary;
using System.IO;
using System.Text;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>Bytes to be written or read piece by piece. Whole numbers have their lowest byte first, reals their highest.</summary>
public class ByteBuffer
{
    readonly MemoryStream stream;
    BinaryWriter writer;
    BinaryReader reader;

    /// <summary>To write.</summary>
    public ByteBuffer() : this(null) { }

    /// <summary>To read these bytes, or to write when there are none.</summary>
    public ByteBuffer(byte[] data)
    {
        stream = data is null ? new MemoryStream() : new MemoryStream(data);
        if (data is null) writer = new BinaryWriter(stream);
        else reader = new BinaryReader(stream);
    }

    public void WriteByte(byte v) => writer.Write(v);
    public void WriteShort(ushort v) => writer.Write(v);
    public void WriteInt(int v) => writer.Write(v);
    public void WriteLong(long v) => writer.Write(v);
    public void WriteFloat(float v) => writer.Write(BinaryPrimitives.ReverseEndianness(BitConverter.SingleToInt32Bits(v)));
    public void WriteDouble(double v) => writer.Write(BinaryPrimitives.ReverseEndianness(BitConverter.DoubleToInt64Bits(v)));

    /// <exception cref="ArgumentException">The text is longer than 65,535 bytes.</exception>
    public void WriteString(string v)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(v);
        if (bytes.Length > ushort.MaxValue) throw new ArgumentException("A text of " + bytes.Length + " bytes is too long: 65535 are the most", nameof(v));
        WriteShort((ushort)bytes.Length);
        writer.Write(bytes);
    }

    public void WriteBytes(byte[] v)
    {
        WriteInt(v.Length);
        writer.Write(v);
    }

    public byte ReadByte() => reader.ReadByte();
    public ushort ReadShort() => reader.ReadUInt16();
    public int ReadInt() => reader.ReadInt32();
    public long ReadLong() => reader.ReadInt64();
    public float ReadFloat() => BitConverter.Int32BitsToSingle(BinaryPrimitives.ReverseEndianness(ReadInt()));
    public double ReadDouble() => BitConverter.Int64BitsToDouble(BinaryPrimitives.ReverseEndianness(ReadLong()));
    public string ReadString() => Encoding.UTF8.GetString(Take(ReadShort()));
    public byte[] ReadBytes() => Take(ReadInt());

    byte[] Take(int count)
    {
        if (count < 0 || count > stream.Length - stream.Position) throw new EndOfStreamException();
        return reader.ReadBytes(count);
    }

    public byte[] ToBytes()
    {
        Flush();
        return stream.ToArray();
    }

    public void Flush() => writer?.Flush();

    public void Close()
    {
        writer?.Close();
        reader?.Close();
        stream.Close();
        writer = null;
        reader = null;
    }
}
