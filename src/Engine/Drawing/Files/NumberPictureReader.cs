/*
 * Turns tables of numbers into a NumberPicture and back; Read and Write share one layout, so a
 * change to either needs the same change in the other.
 */
using System.Buffers.Binary;
using System.IO;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Reads ".numbers" files: width and height as whole numbers, then four numbers a pixel, all of four bytes, lowest byte first.</summary>
public sealed class NumberPictureReader : AssetReader
{
    const int Head = 8;

    public override string ending => ".numbers";
    public override bool isRecord => false;

    public override EngineObject Read(AssetSource source)
    {
        ReadOnlySpan<byte> bytes = source.bytes;
        int width = 0, height = 0;
        // A file too short for its head leaves both sizes at 0, which the next check refuses.
        if (bytes.Length >= Head) (width, height) = (BinaryPrimitives.ReadInt32LittleEndian(bytes), BinaryPrimitives.ReadInt32LittleEndian(bytes[4..]));
        // A table of 2 × 3 needs 8 + 96 bytes, no more and no fewer. 16L makes the product 64 bits
        // wide; as int it would overflow at 16384 × 8192.
        if (width < 1 || height < 1 || bytes.Length - Head != 16L * width * height) throw new InvalidDataException("the table of numbers is damaged");
        var picture = new NumberPicture(width, height) { name = Path.GetFileNameWithoutExtension(source.path) };
        bytes[Head..].CopyTo(MemoryMarshal.AsBytes(picture.raw.AsSpan()));
        picture.Apply();
        return picture;
    }

    /// <summary>The file that says this.</summary>
    public static byte[] Write(int width, int height, ReadOnlySpan<Vector4> numbers)
    {
        // The length follows from the numbers alone, so pass width * height of them, or Read
        // refuses the file.
        var file = new byte[Head + 16 * numbers.Length];
        BinaryPrimitives.WriteInt32LittleEndian(file, width);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(4), height);
        MemoryMarshal.AsBytes(numbers).CopyTo(file.AsSpan(Head));
        return file;
    }
}
