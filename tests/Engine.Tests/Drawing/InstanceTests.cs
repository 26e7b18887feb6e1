/*
 * Draws into a small window, photographs it and asks for the colour at single points, so shaders,
 * placements and command lists are tested by what appears on the screen. Show runs one frame and
 * takes the photograph; At then turns metres into a pixel of it. The constructor sets up a black
 * background and gathers logged errors, and Dispose fails the test if there were any.
 */
namespace Engine.Tests;

/// <summary>Many copies in one call, and drawing steps that are written down: asked pixel by pixel.</summary>
public sealed class InstanceTests : IDisposable
{
    const string Raw = """
        shader Raw
        queue 2000
        instances raw
        vectors _InstanceData 4
        texture _Table white
        vertex
        flat out vec4 mine;
        void main()
        {
            show();
            // A colour packed into an entry that a placement leaves free, and rows that are read by the copy's number.
            uint word = column0.w;
            mine = vec4(float(word >> 24u), float((word >> 16u) & 255u), float((word >> 8u) & 255u), 255) / 255;
            mine.b = _InstanceData[gl_InstanceID].x * texelFetch(_Table, ivec2(gl_InstanceID, 0), 0).x;
        }
        fragment
        flat in vec4 mine;
        void main() { pixel = mine; }
        """;

    /// <summary>
    /// At 270 by 480 pixels, a view 19.2 metres high is 10.8 wide, which makes 25 pixels to the
    /// metre.
    /// </summary>
    readonly WindowHost host = new(new Window("test", new Vector2Int(270, 480), screenNeeded: false), stepped: true);
    readonly List<string> errors = new();
    readonly Camera camera;
    /// <summary>
    /// Two metres wide, so a copy at x 3 covers 2 to 4 and leaves the middle free.
    /// </summary>
    readonly Mesh square = new() { vertices = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)], triangles = [0, 1, 2, 0, 2, 3] };
    Picture screen;

    public InstanceTests()
    {
        Log.received += (message, _, type) => { if (type is LogType.Error or LogType.Exception) errors.Add(message); };
        camera = new GameObject("camera").AddComponent<Camera>();
        (camera.clearFlags, camera.backgroundColor, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, Color.black, true, 9.6f);
        camera.transform.position = new Vector3(0, 0, -10);
    }

    public void Dispose()
    {
        // Disposed before the check, so that errors told while closing count as well.
        host.Dispose();
        Assert.Empty(errors);
    }

    /// <summary>
    /// At reads the last photograph, so each change to the scene needs a new call before it can be
    /// seen. For example, x -3 is column (-3 / 10.8 + 0.5) * 270 = 60.
    /// </summary>
    void Show()
    {
        host.StepFrame();
        screen = host.Photograph();
    }

    /// <summary>By metres from the middle.</summary>
    Color32 At(float x, float y) => screen.GetPixel((int)((x / 10.8f + 0.5f) * screen.width), (int)((y / 19.2f + 0.5f) * screen.height));

    static Material Flat(Color color) => new("Unlit") { color = color };

    [Fact]
    public void A_copy_brings_its_own_data_bit_by_bit()
    {
        var material = new Material(ShaderText.Read("raw.shader", Raw));
        var table = new NumberPicture(2, 1);
        (table.raw[0], table.raw[1]) = (new Vector4(1000, 0, 0, 0), new Vector4(0.5f, 0, 0, 0));
        table.Apply();
        material.SetTexture("_Table", table);
        var block = new MaterialBlock();
        // The shader multiplies each entry by the table's pixel of the same number: 0.001 * 1000 =
        // 1 and 1 * 0.5 = 0.5. Blue is therefore right only if both are read by the copy's number
        // and the table keeps values above 1.
        block.SetVectorArray("_InstanceData", [new Vector4(0.001f, 0, 0, 0), new Vector4(1, 0, 0, 0)]);
        // There is room for 8 copies, but count limits the drawing to the first 2.
        var many = new MeshInstances(square, material, 8) { block = block, count = 2 };
        // The entry m30 arrives in the shader as column0.w. The word goes in as a bit pattern, not
        // as a converted number, so it must pass through unchanged.
        Matrix Packed(float x, uint word) => Matrix.Translate(new Vector3(x, 0, 0)) with { m30 = BitConverter.UInt32BitsToSingle(word) };
        // White is the pattern of a number that is none.
        (many.placements[0], many.placements[1]) = (Packed(-3, 0xFFFFFFFF), Packed(3, 0x00FF00FF));
        Show();
        // 0x00FF00FF gives red 0x00 and green 0xFF; blue is replaced by the 0.5 from the table,
        // which is 128.
        Assert.Equal(((Color32)Color.white, new Color32(0, 255, 128, 255)), (At(-3, 0), At(3, 0)));
        Assert.Equal((Color32)Color.black, At(0, 0));

        // These copies are drawn in each frame until they are disposed of.
        many.Dispose();
        Show();
        Assert.Equal((Color32)Color.black, At(3, 0));
    }

    [Fact]
    public void Plain_materials_draw_copies_too_and_one_frame_s_copies_go_with_it()
    {
        Drawing.DrawInstances(square, 0, Flat(Color.red), [Matrix.Translate(new Vector3(-3, 0, 0)), Matrix.Translate(new Vector3(3, 5, 0))]);
        // Placed in the middle but with bounds 500 metres away: the given bounds decide what is
        // left out, so no blue may appear.
        Drawing.DrawInstances(square, 0, Flat(Color.blue), [Matrix.identity], bounds: new Bounds(new Vector3(500, 0, 0), Vector3.one));
        Show();
        Assert.Equal(((Color32)Color.red, (Color32)Color.red, (Color32)Color.black), (At(-3, 0), At(3, 5), At(0, 0)));
        // Copies given to DrawInstances last for one frame, so a second frame without a new call
        // is empty.
        Show();
        Assert.Equal((Color32)Color.black, At(-3, 0));
    }

    [Fact]
    public void A_shader_places_copies_by_their_numbers()
    {
        var material = new Material(ShaderText.Read("own.shader", """
            shader Own
            vectors _Places 1
            shared
            const vec4 paint = vec4(1, 0, 0, 1);
            vertex
            void main()
            {
                show();
                gl_Position = toClip * vec4(position + vec3(_Places[0][gl_InstanceID], 0, 0), 1);
            }
            fragment
            void main() { pixel = paint; }
            """));
        var block = new MaterialBlock();
        // Three numbers fill the parts of a single vector, and the shader picks one by the copy's
        // number. The third would put a copy in the middle, but only 2 are asked for, so it stays
        // black.
        block.SetFloatArray("_Places", [-3, 3, 0]);
        Drawing.DrawInstances(square, 0, material, 2, block);
        Show();
        Assert.Equal(((Color32)Color.red, (Color32)Color.red, (Color32)Color.black), (At(-3, 0), At(3, 0), At(0, 0)));
        Show();
        Assert.Equal((Color32)Color.black, At(3, 0));
    }

    [Fact]
    public void An_array_that_a_material_does_not_set_is_zero_whatever_others_left()
    {
        Shader shader = ShaderText.Read("own.shader", "shader Own\nfragment\nuniform float _Shares[3];\nvoid main() { pixel = vec4(_Shares[2], 0, 0, 1); }\n");
        Material set = new(shader), unset = new(shader);
        set.SetFloatArray("_Shares", [0, 0, 1]);
        // The order matters: the first material leaves a 1 in the shader's array, and the second,
        // which sets nothing, must still read 0.
        foreach ((Material material, Color expected) in new[] { (set, Color.red), (unset, Color.black) })
        {
            Drawing.DrawInstances(square, 0, material, 1, new MaterialBlock());
            Show();
            Assert.Equal((Color32)expected, At(0, 0));
        }
    }

    [Fact]
    public void Copies_that_a_shader_places_throw_shadows_by_its_own_pass()
    {
        // Used for both passes, so the picture and the shadow are placed alike: at the x from
        // _Places and 2 metres in front of the wall.
        const string Place = "\nvertex\nvoid main() { show(); world = position + vec3(_Places[0].x, 0, -2); gl_Position = toClip * vec4(world, 1); }\nfragment\nvoid main() { pixel = vec4(1, 0, 0, 1); }\n";
        var material = new Material(ShaderText.Read("own.shader", "shader Own\nvectors _Places 1\npass" + Place + "pass\nshadow on\ncolors off\ncull none" + Place));
        var block = new MaterialBlock();
        block.SetVectorArray("_Places", [new Vector4(-3, 0, 0, 0)]);
        (Quality.shadows, Surroundings.ambientKind, Surroundings.ambientLight) = (true, AmbientKind.Color, Color.black);
        var sun = new GameObject("sun").AddComponent<Light>();
        // The light moves as far to the right as it goes in depth. Over the 2 metres to the wall,
        // the shadow of the square at x -3 lands at x -1.
        sun.transform.forward = new Vector3(1, 0, 1);
        var wall = new GameObject("wall").AddComponent<MeshRenderer>();
        (wall.sharedMesh, wall.sharedMaterial) = (Engine.Shapes.Get(ShapeKind.Quad), new Material("Lit"));
        wall.transform.localScale = Vector3.one * 20;
        foreach (bool castsShadows in new[] { false, true })
        {
            Drawing.DrawInstances(square, 0, material, 1, block, shadows: castsShadows ? ShadowCasting.On : ShadowCasting.Off);
            Show();
            Assert.Equal((Color32)Color.red, At(-3, 0));
            // The wall is lit at x 4 in both runs and dark at x -1 only when shadows are cast.
            // Ambient light is black, so nothing else brightens the shadow.
            Assert.Equal((true, !castsShadows), (At(4, 0).r > 90, At(-1, 0).r > 90));
        }
    }

    [Fact]
    public void Recorded_steps_draw_at_their_moment_and_through_targets_of_their_own()
    {
        var box = new GameObject("box").AddComponent<MeshRenderer>();
        (box.sharedMesh, box.sharedMaterial) = (square, Flat(Color.red));
        var before = new DrawCommands();
        // Behind the box and four times as large, it reaches from -4 to 4: blue shows at x 3 but
        // not at x 5.
        before.DrawMesh(square, Matrix.Translate(new Vector3(0, 0, 5)) * Matrix.Scale(new Vector3(4, 4, 1)), Flat(Color.blue));
        camera.AddCommands(CommandMoment.BeforeOpaque, before);

        var after = new DrawCommands();
        // The picture must be taken before it is drawn into, and given back only after the copy
        // has read it.
        after.TakeTemporary("_Shape", -2, -2);
        after.SetTarget("_Shape");
        after.ClearTarget(Color.yellow);
        // Draws the box again in green, in place of its own red material.
        after.DrawRenderer(box, Flat(Color.green));
        after.SetTarget(CommandPicture.cameraTarget);
        after.SetViewport(new Rect(0, 0, 270, 480));
        after.Copy("_Shape", CommandPicture.cameraTarget);
        after.GiveBackTemporary("_Shape");
        Show();
        // The second list is recorded but not yet added to the camera, so it may not show.
        Assert.Equal(((Color32)Color.red, (Color32)Color.blue, (Color32)Color.black), (At(0, 0), At(3, 0), At(5, 0)));

        camera.AddCommands(CommandMoment.AtEnd, after);
        Show();
        // The copy at the end covers the whole frame: the green box on the yellow that the picture
        // was cleared with.
        Assert.Equal(((Color32)Color.green, (Color32)Color.yellow), (At(0, 0), At(3, 0)));

        // The list still refers to the destroyed renderer. That step must draw nothing and tell no
        // error, which leaves the yellow.
        DestroyNow(box);
        Show();
        Assert.Equal((Color32)Color.yellow, At(0, 0));
        camera.RemoveCommands(CommandMoment.AtEnd, after);
        Show();
        // With the list removed and the box gone, the blue square of the first list shows in the
        // middle.
        Assert.Equal((Color32)Color.blue, At(0, 0));
    }
}
