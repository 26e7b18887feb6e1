/*
 * Compiles and links a pair of shader texts and records which values the program takes, so that
 * they can be set by number instead of by name. Make runs Stage for each text, links the results
 * and lets FindValues fill the two lists before anyone gets the program. FindValues also fixes the
 * binding points of uniform blocks and the texture units of samplers, which the program keeps from
 * then on. The last... fields hold what was written most recently, as numbers and not as
 * references.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A linked program and the places of its values.</summary>
sealed class GlProgram(GlDevice device, uint handle) : OnDevice(device)
{
    /// <summary>
    /// The id is the property's number, place the uniform's location and length its count of array
    /// elements. The unit is -1 unless a texture unit was given out.
    /// </summary>
    public struct Value
    {
        public int id, place, unit, length;
        public UniformType type;
    }

    /// <summary>A large array of vectors, with its place on the device.</summary>
    public struct Block
    {
        public int id, bytes;
        public uint binding;
    }

    /// <summary>The view's values and the sides of cut rectangles come first.</summary>
    const uint FirstBlock = 2;

    public readonly List<Block> blocks = new();
    public readonly uint handle = handle;
    public readonly List<Value> values = new();

    // What was last written into it, so that neighbours with the same material write nothing. By number, or it would keep them.
    public int lastMaterial, lastShader, lastValues = -1, lastGlobals = -1;
    public bool clean;

    /// <summary>Links both stages, or returns null and the compiler's words.</summary>
    public static GlProgram Make(GlDevice device, string vertex, string fragment, out string error)
    {
        GL gl = device.gl;
        uint first = Stage(gl, ShaderType.VertexShader, vertex, out error);
        // A null error is the sign of success, so both stages must leave it null before anything
        // is linked.
        if (error is not null) return null;
        uint second = Stage(gl, ShaderType.FragmentShader, fragment, out error);
        if (error is not null) return null;
        uint handle = gl.CreateProgram();
        gl.AttachShader(handle, first);
        gl.AttachShader(handle, second);
        gl.LinkProgram(handle);
        // Shaders that are still attached are only marked here; the device drops them together
        // with the program.
        gl.DeleteShader(first);
        gl.DeleteShader(second);
        gl.GetProgram(handle, ProgramPropertyARB.LinkStatus, out int linked);
        if (linked == 0)
        {
            error = gl.GetProgramInfoLog(handle);
            gl.DeleteProgram(handle);
            return null;
        }
        var program = new GlProgram(device, handle);
        program.FindValues(gl);
        return program;
    }

    protected override void Delete() => device.gl.DeleteProgram(handle);

    static uint Stage(GL gl, ShaderType type, string text, out string error)
    {
        uint stage = gl.CreateShader(type);
        gl.ShaderSource(stage, text);
        gl.CompileShader(stage);
        gl.GetShader(stage, ShaderParameterName.CompileStatus, out int compiled);
        // Sets the error on both paths, so a stage that compiles also clears what the out
        // parameter held.
        error = compiled != 0 ? null : gl.GetShaderInfoLog(stage);
        return stage;
    }

    void FindValues(GL gl)
    {
        // Uniform1 below writes into the program in use, so this one must be current. It stays so
        // afterwards.
        gl.UseProgram(handle);
        uint block = gl.GetUniformBlockIndex(handle, "View");
        // The largest uint is OpenGL's answer for a block that the program lacks or does not use.
        if (block != uint.MaxValue) gl.UniformBlockBinding(handle, block, 0);
        uint sides = gl.GetUniformBlockIndex(handle, "Cut");
        if (sides != uint.MaxValue) gl.UniformBlockBinding(handle, sides, 1);
        gl.GetProgram(handle, ProgramPropertyARB.ActiveUniformBlocks, out int blockCount);
        for (uint i = 0; i < blockCount; i++)
        {
            gl.GetActiveUniformBlockName(handle, i, 100, out _, out string name);
            if (!name.EndsWith(Shader.BlockEnd, StringComparison.Ordinal)) continue;
            gl.GetActiveUniformBlock(handle, i, UniformBlockPName.DataSize, out int bytes);
            // The id comes from the name without its ending. The binding is counted before the
            // block is added, so the first gets 2 and the second 3, clear of the fixed 0 and 1.
            var found = new Block { id = PropertyName.Id(name[..^Shader.BlockEnd.Length]), bytes = bytes, binding = FirstBlock + (uint)blocks.Count };
            gl.UniformBlockBinding(handle, i, found.binding);
            blocks.Add(found);
        }
        gl.GetProgram(handle, ProgramPropertyARB.ActiveUniforms, out int count);
        int units = 0;
        for (uint i = 0; i < count; i++)
        {
            string name = gl.GetActiveUniform(handle, i, out int length, out UniformType type);
            int place = gl.GetUniformLocation(handle, name);
            if (place < 0) continue; // A member of the block.
            // OpenGL reports an array as "name[0]"; cutting at the bracket gives the plain
            // property name.
            var value = new Value { id = PropertyName.Id(name.Split('[')[0]), place = place, type = type, length = length, unit = -1 };
            // Units count up from 0 in the order of the samplers, so no two of these share one.
            if (type is UniformType.Sampler2D or UniformType.Sampler2DShadow) gl.Uniform1(place, value.unit = units++);
            values.Add(value);
        }
    }
}
