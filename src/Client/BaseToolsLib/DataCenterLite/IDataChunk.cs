/*
 * Gives typed, forward reading of a data file's values. No call takes an offset, so the position
 * belongs to the implementation, and callers must read in the order in which the fields are
 * stored: one read too many or of the wrong width shifts what follows.
 */
namespace basetools.DataCenterLite;

/// <summary>Reads the fields of records and index entries one after the other. Arrays of length -1 are dynamic.</summary>
public interface IDataChunk
{
    byte ReadUINT8();
    ushort ReadUINT16();
    uint ReadUINT32();
    ulong ReadUINT64();
    sbyte ReadINT8();
    short ReadINT16();
    int ReadINT32();
    long ReadINT64();
    float ReadFLOAT();
    double ReadDOUBLE();
    string ReadSTRING();
    /// <summary>
    /// Pass the declared length for a static array; leaving it out asks for a dynamic one.
    /// </summary>
    byte[] ReadUINT8_Array(int iLength = -1);
    ushort[] ReadUINT16_Array(int iLength = -1);
    uint[] ReadUINT32_Array(int iLength = -1);
    ulong[] ReadUINT64_Array(int iLength = -1);
    sbyte[] ReadINT8_Array(int iLength = -1);
    short[] ReadINT16_Array(int iLength = -1);
    int[] ReadINT32_Array(int iLength = -1);
    long[] ReadINT64_Array(int iLength = -1);
    float[] ReadFLOAT_Array(int iLength = -1);
    double[] ReadDOUBLE_Array(int iLength = -1);
    string[] ReadSTRING_Array(int iLength = -1);
}
