/*
 * Turns shader passes into OpenGL programs when they are first needed and fills in their values
 * before a draw. Use is the way in for drawing: it gathers the keyword bits, gets the matching
 * program from Program, applies the states and then writes uniforms, textures and uniform blocks.
 * Program keeps what it made on the pass itself, by keyword bits, so a later draw only looks it
 * up. The field used mirrors the program that is current in OpenGL, and each GlProgram remembers
 * whose values it holds, so that unchanged ones need not be sent again.
 */
using System.Text;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

sealed partial class GlDevice
{

    /// <summary>By the bits of the enabled keywords; null for one that does not compile.</summary>
    sealed class Variants { public GlDevice device; public readonly Dictionary<ulong, GlProgram> programs = new(); }

    /// <summary>
    /// Must change together with the current program in OpenGL, because Use leaves out UseProgram
    /// when the two agree.
    /// </summary>
    GlProgram used;

    /// <summary>
    /// Tries the variants without keywords only. The &amp;= does not stop at the first failure, so
    /// every pass is compiled and every error reaches the log.
    /// </summary>
    public override bool Compile(Shader shader)
    {
        bool works = true;
        foreach (ShaderPass pass in shader.passes) works &= Program(shader, pass, 0) is not null;
        return works;
    }

    /// <summary>The shader itself, or the clean lit one in place of one that does not compile.</summary>
    Shader Usable(Shader shader)
    {
        // One failing pass replaces the whole shader, so passes of two shaders are not mixed. Only
        // keyword bits 0 are tried here; a variant that fails with other bits makes Use return
        // false, and that pass is left out.
        foreach (ShaderPass pass in shader.passes)
            if (Program(shader, pass, 0) is null) return Shader.lit;
        return shader;
    }

    /// <summary>
    /// Finds or compiles the variant of a pass for these keyword bits; null when it does not
    /// compile.
    /// </summary>
    GlProgram Program(Shader shader, ShaderPass pass, ulong keywords)
    {
        // Programs made by another device are of no use here, so the pass gets a new, empty set.
        if (pass.device is not Variants variants || variants.device != this) pass.device = variants = new Variants { device = this };
        // A failure is stored as null and found here too, so it is compiled and logged once, not
        // at each draw.
        if (variants.programs.TryGetValue(keywords, out GlProgram program)) return program;
        // GLSL wants the version line before everything else, so the defines are added after it.
        var head = new StringBuilder("#version 330 core\n");
        // Bit i stands for shader.keywords[i]: with three keywords, the bits 5 define the first
        // and the third. Changing the order of the list would give stored variants another
        // meaning.
        for (int i = 0; i < shader.keywords.Count; i++)
            if ((keywords >> i & 1) != 0) head.Append("#define ").Append(shader.keywords[i]).Append('\n');
        string common = Shader.prelude + "\n" + shader.uniforms;
        // Added to head and not to common, so that both stages have it defined before the shared
        // text begins.
        if (shader.takesRawInstances) head.Append("#define RAW_INSTANCES\n");
        // Making one puts it in the place of the one that was used last.
        program = used = GlProgram.Make(this, head + "#define VERTEX\n" + common + (pass.vertex ?? "void main() { show(); }\n"), head + common + pass.fragment, out string error);
        if (program is null) Log.Error("The shader '" + shader.name + "' does not compile and is replaced by the clean lit one:\n" + error);
        return variants.programs[keywords] = program;
    }

    /// <summary>
    /// A keyword counts when the material or the global switch has it on. With the list A, B, C, A
    /// on in the material and C on globally, the result is 1 + 4 = 5.
    /// </summary>
    static ulong Keywords(Shader shader, Material material)
    {
        ulong bits = 0;
        for (int i = 0; i < shader.keywords.Count; i++)
            if (material.IsKeywordEnabled(shader.keywords[i]) || Shader.IsKeywordEnabled(shader.keywords[i])) bits |= 1ul << i;
        return bits;
    }

    /// <summary>Makes a pass ready to draw. False when its program cannot be used.</summary>
    bool Use(Shader shader, ShaderPass pass, Material material, MaterialBlock block, in PassStates how, bool mirrored)
    {
        // A shader without keywords has the single variant 0, which saves the look through the
        // material.
        GlProgram program = Program(shader, pass, shader.keywords.Count == 0 ? 0 : Keywords(shader, material));
        if (program is null) return false;
        if (used != program) gl.UseProgram(program.handle);
        used = program;
        Apply(how, mirrored);

        int version = material.values.version, globals = Shader.global.values.version;
        // OpenGL keeps uniform values with their program, even while another one is in use. They
        // can stay when material, shader and both versions are those of the last time and no block
        // is involved, neither now nor then: a block's values would have overwritten the
        // material's.
        bool known = block is null && program.clean && program.lastMaterial == material.instanceId && program.lastShader == shader.instanceId
            && program.lastValues == version && program.lastGlobals == globals;
        (program.lastMaterial, program.lastShader, program.lastValues, program.lastGlobals, program.clean) = (material.instanceId, shader.instanceId, version, globals, block is null);
        foreach (GlProgram.Value value in program.values)
        {
            // Textures are bound anew each time: other programs use the same units.
            if (known && value.unit < 0) continue;
            ShaderValue found = default;
            bool any = block is not null && block.values.TryGet(value.id, out found);
            // The first that has the value wins: block, material, the shader's defaults, then the
            // globals. If none has it, found stays empty and Write sends zeros, the white picture
            // or the identity matrix.
            any = any || material.values.TryGet(value.id, out found) || shader.defaults.TryGet(value.id, out found) || Shader.global.values.TryGet(value.id, out found);
            Write(value, found);
        }
        // Not skipped for known values, because the buffers belong to binding points that other
        // programs write to as well.
        foreach (GlProgram.Block wanted in program.blocks) WriteBlock(wanted, shader, material, block);
        return true;
    }

    /// <summary>
    /// One buffer for each binding point, the index being its number; shared by the programs and
    /// filled anew by WriteBlock.
    /// </summary>
    readonly List<uint> blockBuffers = new();

    /// <summary>Zeros, for arrays that nobody has set.</summary>
    uint emptyBlock;

    unsafe void WriteBlock(in GlProgram.Block wanted, Shader shader, Material material, MaterialBlock block)
    {
        // Here the shader's defaults are not asked.
        bool any = block is not null && block.values.TryGet(wanted.id, out ShaderValue found) || material.values.TryGet(wanted.id, out found) || Shader.global.values.TryGet(wanted.id, out found);
        if (!any)
        {
            // OpenGL never gives out 0 as a buffer's name, so it means not made yet. The one
            // buffer of zeros then serves any binding point.
            if (emptyBlock == 0)
            {
                emptyBlock = gl.GenBuffer();
                gl.BindBuffer(BufferTargetARB.UniformBuffer, emptyBlock);
                gl.BufferData<Vector4>(BufferTargetARB.UniformBuffer, new Vector4[ShaderText.MostVectors], BufferUsageARB.StaticDraw);
            }
            gl.BindBufferBase(BufferTargetARB.UniformBuffer, wanted.binding, emptyBlock);
            return;
        }
        while (blockBuffers.Count <= wanted.binding) blockBuffers.Add(gl.GenBuffer());
        // This also sets the general uniform buffer binding, which the two calls below write to.
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, wanted.binding, blockBuffers[(int)wanted.binding]);
        // Fresh storage each time lets earlier draws keep the old contents. It has the block's
        // full size even when the array is shorter.
        gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)wanted.bytes, null, BufferUsageARB.StreamDraw);
        // Single numbers lie four to a vector.
        ReadOnlySpan<byte> numbers = found.other switch { Vector4[] vectors => MemoryMarshal.AsBytes<Vector4>(vectors), float[] floats => MemoryMarshal.AsBytes<float>(floats), _ => default };
        // Ten floats are 40 bytes: a block of 64 takes them all, one of 32 only the first eight. A
        // value that is no such array copies nothing.
        if (numbers.Length > 0) gl.BufferSubData(BufferTargetARB.UniformBuffer, 0, numbers[..Math.Min(wanted.bytes, numbers.Length)]);
    }

    /// <summary>
    /// The order of the cases matters: a given array comes first, then an array nobody has set, and
    /// only then the single value.
    /// </summary>
    unsafe void Write(in GlProgram.Value value, in ShaderValue v)
    {
        switch (value.type)
        {
            // Ignores the value found: it comes from the device's own map, or from the map of one
            // pixel when there are no shadows.
            case UniformType.Sampler2DShadow:
                Bind(value.unit, shadowMap?.depth ?? noShadow);
                break;
            case UniformType.Sampler2D:
                Bind(value.unit, Handle(v.other as Texture is { destroyed: false } texture ? texture : Picture.white));
                break;
            case UniformType.Float when v.other is float[] numbers:
                // The shorter length counts: 20 numbers for a uniform of 8 send 8.
                gl.Uniform1(value.place, (uint)Math.Min(numbers.Length, value.length), numbers);
                break;
            case UniformType.FloatVec4 when v.other is Vector4[] vectors:
                fixed (Vector4* at = vectors) gl.Uniform4(value.place, (uint)Math.Min(vectors.Length, value.length), (float*)at);
                break;
            // Nobody has set the array: what another material left there must not show.
            case UniformType.Float when value.length > 1: gl.Uniform1(value.place, (uint)value.length, new float[value.length]); break;
            // Four floats to a vector, so an array of 3 needs 12 zeros.
            case UniformType.FloatVec4 when value.length > 1: gl.Uniform4(value.place, (uint)value.length, new float[value.length * 4]); break;
            case UniformType.Float: gl.Uniform1(value.place, v.vector.x); break;
            // Whole numbers are kept as floats; the cast cuts the fraction off, so 2.9 becomes 2.
            case UniformType.Int or UniformType.Bool: gl.Uniform1(value.place, (int)v.vector.x); break;
            case UniformType.FloatVec2: gl.Uniform2(value.place, v.vector.x, v.vector.y); break;
            case UniformType.FloatVec3: gl.Uniform3(value.place, v.vector.x, v.vector.y, v.vector.z); break;
            case UniformType.FloatVec4: gl.Uniform4(value.place, v.vector.x, v.vector.y, v.vector.z, v.vector.w); break;
            case UniformType.FloatMat4:
                Matrix m = v.other is Matrix given ? given : Matrix.identity;
                // Sent without transposing, so a Matrix must lie in memory column by column.
                gl.UniformMatrix4(value.place, 1, false, (float*)&m);
                break;
        }
    }
}
