using System.Collections.Concurrent;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Plays the draw list with OpenGL 3.3. Everything else in the engine gets along without it.</summary>
sealed partial class GlDevice : DrawingDevice, IDisposable
{
    public readonly GL gl;
    readonly uint viewBuffer;

    /// <summary>What nobody can reach any more.</summary>
    public readonly ConcurrentQueue<OnDevice> collected = new();

    public override bool isSoftware { get; }

    /// <summary>The device's own name, for messages.</summary>
    public string name { get; }

    readonly int mostSamples;

    public GlDevice(GL gl)
    {
        this.gl = gl;
        name = gl.GetStringS(StringName.Renderer);
        isSoftware = name.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase) || name.Contains("softpipe", StringComparison.OrdinalIgnoreCase)
            || name.Contains("swrast", StringComparison.OrdinalIgnoreCase) || name.Contains("software", StringComparison.OrdinalIgnoreCase);
        mostSamples = Math.Max(1, gl.GetInteger(GLEnum.MaxSamples));
        viewBuffer = gl.GenBuffer();
        instanceBuffer = gl.GenBuffer();
        sidesBuffer = gl.GenBuffer();
        UploadSides(everything);
        quads = new GlQuads(gl);
        gl.FrontFace(FrontFaceDirection.CW);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
        gl.Enable(EnableCap.Multisample);
        // What a mesh does not have: it faces the viewer and is white.
        gl.VertexAttrib3(1, 0f, 0f, -1f);
        gl.VertexAttrib4(3, 1f, 1f, 1f, 1f);
    }

    public void Dispose()
    {
        // The context ends with the window and takes everything else with it.
        gl.Dispose();
    }
}
