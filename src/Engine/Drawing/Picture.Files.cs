using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

public sealed partial class Picture
{
    byte[] packed;

    // Only for the moment in which it goes to the device.
    Color32[] unpacked;

    internal bool isPacked => packed is not null;

    Picture(int width, int height, byte[] packed)
    {
        size = new(width, height);
        this.packed = packed;
    }

    /// <summary>A picture from the bytes of a PNG or JPG file, which are decoded when it is first shown or read. Null when they are damaged.</summary>
    public static Picture FromFile(byte[] bytes) => SizeOf(bytes) is { } size ? new Picture(size.x, size.y, bytes) : null;

    /// <summary>Takes the content and size of a PNG or JPG file. False, and nothing changes, when it is damaged.</summary>
    public bool LoadFile(byte[] bytes)
    {
        if (SizeOf(bytes) is not { } found) return false;
        (size, packed, pixels) = (found, bytes, null);
        Drawing.device?.Free(this);
        Apply();
        return true;
    }

    static Vector2Int? SizeOf(byte[] bytes)
    {
        // A few kilobytes can announce gigabytes.
        const int mostSide = 16384, mostPixels = 8192 * 8192;
        using SKCodec codec = SKCodec.Create(new SKMemoryStream(bytes));
        return codec?.Info is { Width: > 0 and <= mostSide, Height: > 0 and <= mostSide } info && (long)info.Width * info.Height <= mostPixels ? new(info.Width, info.Height) : null;
    }

    /// <summary>Like <see cref="Texture.Prepare"/>, but unpacks beside the game, so that no frame waits for it. Then calls back.</summary>
    public void PrepareLater(Action ready)
    {
        byte[] asked = packed;
        Background.Run(() =>
        {
            // Where nothing is drawn, nobody needs the pixels.
            Color32[] found = pixels is null && Drawing.device is not null ? Decode() : null;
            Dispatcher.Post(() =>
            {
                // Other content may have come meanwhile.
                unpacked = asked == packed ? found : null;
                if (this != null) Prepare();
                unpacked = null;
                ready?.Invoke();
            });
        });
    }

    Color32[] Decode()
    {
        var found = new Color32[width * height];
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using SKCodec codec = SKCodec.Create(new SKMemoryStream(packed));
        SKCodecResult result;
        unsafe
        {
            fixed (Color32* at = found) result = codec.GetPixels(info, (IntPtr)at);
        }
        if (result is not (SKCodecResult.Success or SKCodecResult.IncompleteInput)) Log.Error("The picture '" + name + "' is damaged (" + result + ")");
        Turn(found, width, height);
        return found;
    }

    /// <summary>Files begin with the top row, textures with the bottom one.</summary>
    static void Turn(Color32[] pixels, int width, int height)
    {
        var row = new Color32[width];
        for (int low = 0, high = height - 1; low < high; low++, high--)
        {
            Array.Copy(pixels, low * width, row, 0, width);
            Array.Copy(pixels, high * width, pixels, low * width, width);
            Array.Copy(row, 0, pixels, high * width, width);
        }
    }

    /// <summary>The picture as a PNG file.</summary>
    public byte[] ToPng()
    {
        Color32[] turned = GetPixels();
        Turn(turned, width, height);
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using SKImage image = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(turned.AsSpan()));
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>Copies a part of a target into this picture; null reads the screen. Without a window it gets the clear colour.</summary>
    public void ReadPixels(RenderTarget from, Rect part, int toX, int toY)
    {
        int width = (int)part.width, height = (int)part.height;
        Color32[] colors = Drawing.device?.Read(from, (int)part.x, (int)part.y, width, height) ?? new Color32[width * height];
        SetPixels(toX, toY, width, height, colors);
    }

    protected internal override EngineObject CopyAsset()
    {
        var copy = new Picture(width, height) { name = name, smooth = smooth, repeated = repeated };
        own.CopyTo(copy.pixels, 0);
        copy.Apply();
        return copy;
    }
}
