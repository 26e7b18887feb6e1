/*
 * Converts the head of a scrambled script between fields and bytes, in little-endian order
 * whatever the machine. One method, Serialize, does both directions, so the offsets of its two
 * halves must stay equal.
 */
using System.Buffers.Binary;

namespace basetools;

/// <summary>The 29 bytes before the body of a scrambled resource script.</summary>
public class TResScriptEncryptHead
{
    public const uint Magic = 0xC9B2F1BA;

    public uint dwMagic = Magic;
    public uint dwVer = 1;
    public sbyte cCharSize = 1;
    public int arrRevert0, arrRevert1, arrRevert2, arrRevert3;
    public uint dwDecryptDataLen;

    /// <summary>
    /// Sum of the packed fields: 4 + 4 + 1 + 4 * 4 + 4 = 29. Change it together with the offsets in
    /// Serialize.
    /// </summary>
    public int GetSizeof() => 29;

    /// <summary>Reads the head from the first bytes, or writes it there.</summary>
    public bool Serialize(bool bLoadData, byte[] arrData)
    {
        // A shorter buffer is refused before anything is read or written; a longer one is fine,
        // and the bytes after the head are left alone.
        if (arrData.Length < GetSizeof()) return false;
        Span<byte> data = arrData;
        if (!bLoadData)
        {
            BinaryPrimitives.WriteUInt32LittleEndian(data, dwMagic);
            BinaryPrimitives.WriteUInt32LittleEndian(data[4..], dwVer);
            // Takes a single byte, so the numbers after it start at 9, 13, 17, 21 and 25, with no
            // alignment gap.
            data[8] = (byte)cCharSize;
            BinaryPrimitives.WriteInt32LittleEndian(data[9..], arrRevert0);
            BinaryPrimitives.WriteInt32LittleEndian(data[13..], arrRevert1);
            BinaryPrimitives.WriteInt32LittleEndian(data[17..], arrRevert2);
            BinaryPrimitives.WriteInt32LittleEndian(data[21..], arrRevert3);
            BinaryPrimitives.WriteUInt32LittleEndian(data[25..], dwDecryptDataLen);
            return true;
        }
        // Loading overwrites the defaults with whatever the bytes hold; the result true says only
        // that the buffer was long enough.
        dwMagic = BinaryPrimitives.ReadUInt32LittleEndian(data);
        dwVer = BinaryPrimitives.ReadUInt32LittleEndian(data[4..]);
        cCharSize = (sbyte)data[8];
        arrRevert0 = BinaryPrimitives.ReadInt32LittleEndian(data[9..]);
        arrRevert1 = BinaryPrimitives.ReadInt32LittleEndian(data[13..]);
        arrRevert2 = BinaryPrimitives.ReadInt32LittleEndian(data[17..]);
        arrRevert3 = BinaryPrimitives.ReadInt32LittleEndian(data[21..]);
        dwDecryptDataLen = BinaryPrimitives.ReadUInt32LittleEndian(data[25..]);
        return true;
    }
}
