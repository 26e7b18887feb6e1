using System.IO;
using System.Text;
using Ostrel.Base;

/// <summary>
/// Bundle lists as bytes. Only they are read and written: a reader of any object that bytes name would run what others
/// send.
/// </summary>
[ScriptSlots]
public class BinaryFormat
{
    const uint Mark = 0x31484342;

    public static byte[] Serialize(object o)
    {
        if (o is not hashCheck list) throw new ArgumentException("Only bundle lists have a binary form, not " + o?.GetType().Name, nameof(o));
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(Mark);
        writer.Write(list.ToJson());
        writer.Flush();
        return stream.ToArray();
    }

    public static object Deserialize(byte[] bytes, int index, int size)
    {
        try
        {
            using var reader = new BinaryReader(new MemoryStream(bytes, index, Math.Min(size, bytes.Length - index)), Encoding.UTF8);
            if (reader.ReadUInt32() != Mark) throw new InvalidDataException("These bytes are no bundle list");
            return hashCheck.ReadWhole(reader.ReadString());
        }
        catch (Exception e)
        {
            Log.Error("Deserialize error:" + e.StackTrace + e.Message);
            return null;
        }
    }
}
