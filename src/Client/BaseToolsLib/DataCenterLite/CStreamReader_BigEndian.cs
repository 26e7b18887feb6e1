/*
 * Reads multi-byte numbers with the highest byte first, so the bytes 12 34 (hex) give 0x1234;
 * bounds and position are left to Take.
 */
using System.Buffers.Binary;

namespace basetools.DataCenterLite;

public class CStreamReader_BigEndian : CStreamReaderBase
{
    public override CStreamReaderBase Clone() => new CStreamReader_BigEndian();
    public override ushort ReadUINT16() => BinaryPrimitives.ReadUInt16BigEndian(Take(2));
    public override uint ReadUINT32() => BinaryPrimitives.ReadUInt32BigEndian(Take(4));
    public override ulong ReadUINT64() => BinaryPrimitives.ReadUInt64BigEndian(Take(8));
}
