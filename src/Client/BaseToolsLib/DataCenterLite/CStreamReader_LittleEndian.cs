/*
 * Reads multi-byte numbers with the lowest byte first, so the bytes 34 12 (hex) give 0x1234;
 * bounds and position are left to Take.
 */
using System.Buffers.Binary;

namespace basetools.DataCenterLite;

public class CStreamReader_LittleEndian : CStreamReaderBase
{
    public override CStreamReaderBase Clone() => new CStreamReader_LittleEndian();
    public override ushort ReadUINT16() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));
    public override uint ReadUINT32() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));
    public override ulong ReadUINT64() => BinaryPrimitives.ReadUInt64LittleEndian(Take(8));
}
