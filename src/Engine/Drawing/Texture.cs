namespace Engine;

/// <summary>A picture on the device. Its origin is the lower left corner.</summary>
public abstract class Texture : EngineObject
{
    public abstract int width { get; }
    public abstract int height { get; }

    /// <summary>Smooth between pixels, or sharp.</summary>
    public bool smooth { get; set; } = true;

    /// <summary>Repeated outside 0 to 1, or held at the edge.</summary>
    public bool repeated { get; set; }

    /// <summary>What the device keeps for this texture; only the OpenGL half reads and writes it.</summary>
    internal object device;

    MaterialBlock _block;

    /// <summary>Says "this picture" to a shader. One for all who show it, so that they can be drawn together; nobody writes it.</summary>
    internal MaterialBlock block
    {
        get
        {
            if (_block is null) (_block = new MaterialBlock()).SetTexture("_MainTex", this);
            return _block;
        }
    }

    /// <summary>Counts changes of the pixels, so that the device knows when to upload.</summary>
    internal int version;

    /// <summary>Unpacks it and sends it to the device now, in place of the first frame that shows it.</summary>
    public void Prepare() => Drawing.device?.Prepare(this);

    protected internal override void Release() => Drawing.device?.Free(this);
}
