/*
 * Turns numbers between the machine's byte order and a named one. The Get methods compare that
 * order with BitConverter.IsLittleEndian and swap only when they differ; the ReadSingle methods do
 * the same on bytes in an array.
 */
using System.Buffers.Binary;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network.RPC;

/// <summary>Numbers in one order of bytes or the other.</summary>
public static class Converter
{
    /// <summary>
    /// On a little-endian machine 0x1234 becomes 0x3412. Swapping twice restores the value, so the
    /// same call serves for writing and for reading.
    /// </summary>
    public static ushort GetBigEndian(ushort value) => BitConverter.IsLittleEndian ? swapByteOrder(value) : value;
    public static int GetBigEndian(int value) => BitConverter.IsLittleEndian ? swapByteOrder(value) : value;
    public static uint GetBigEndian(uint value) => BitConverter.IsLittleEndian ? swapByteOrder(value) : value;
    public static long GetBigEndian(long value) => BitConverter.IsLittleEndian ? swapByteOrder(value) : value;
    public static double GetBigEndian(double value) => BitConverter.IsLittleEndian ? swapByteOrder(value) : value;

    public static ushort GetLittleEndian(ushort value) => BitConverter.IsLittleEndian ? value : swapByteOrder(value);
    public static int GetLittleEndian(int value) => BitConverter.IsLittleEndian ? value : swapByteOrder(value);
    public static uint GetLittleEndian(uint value) => BitConverter.IsLittleEndian ? value : swapByteOrder(value);
    public static double GetLittleEndian(double value) => BitConverter.IsLittleEndian ? value : swapByteOrder(value);

    public static ushort swapByteOrder(ushort value) => BinaryPrimitives.ReverseEndianness(value);
    public static int swapByteOrder(int value) => BinaryPrimitives.ReverseEndianness(value);
    public static uint swapByteOrder(uint value) => BinaryPrimitives.ReverseEndianness(value);
    public static long swapByteOrder(long value) => BinaryPrimitives.ReverseEndianness(value);
    /// <summary>
    /// Goes through the 64 bits as a long, because ReverseEndianness takes whole numbers only. The
    /// result is a bit pattern, not a number to calculate with.
    /// </summary>
    public static double swapByteOrder(double value) => BitConverter.Int64BitsToDouble(swapByteOrder(BitConverter.DoubleToInt64Bits(value)));

    /// <summary>Kept: where the order is not the machine's own, the bytes are turned round in the data itself, so each number can be read once.</summary>
    public static float ReadSingle(byte[] data, int offset, bool littleEndian)
    {
        // Big-endian 3F 80 00 00 becomes 00 00 80 3F on a little-endian machine and reads as 1. A
        // second read would turn it back and give another number. Fewer than four bytes from the
        // offset throw.
        if (littleEndian != BitConverter.IsLittleEndian) Array.Reverse(data, offset, sizeof(float));
        return BitConverter.ToSingle(data, offset);
    }

    public static float ReadSingleBigEndian(byte[] data, int offset) => ReadSingle(data, offset, false);
    public static float ReadSingleLittleEndian(byte[] data, int offset) => ReadSingle(data, offset, true);
}
