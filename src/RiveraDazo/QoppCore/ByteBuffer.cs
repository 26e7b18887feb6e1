/*
 * Repeats these constructors of the shared buffer, since C# inherits none.
 */
namespace ZizedOzoziru.QoppCore;

public class ByteBuffer : vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils.ByteBuffer
{
    public ByteBuffer() { }
    public ByteBuffer(byte[] data) : base(data) { }
}
