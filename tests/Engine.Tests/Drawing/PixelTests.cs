/*
 * Draws small scenes with the device and checks single pixels of the result. A typical test builds
 * its objects with helpers such as Look, Quad and Add, calls Show to step the host and photograph
 * the screen, and then asks At for colours. At reads the photograph held in screen, so a change to
 * the scene counts only after another Show. Errors that are logged on the way are gathered and
 * must be none when the test is disposed.
 */
namespace Engine.Tests;

/// <summary>What only the device shows: masks, texts, lamps, depth, poses and effects, asked pixel by pixel.</summary>
public sealed class PixelTests : IDisposable
{
    /// <summary>
    /// A quarter of 1080 x 1920 in each direction, so one pixel here is four units of At.
    /// </summary>
    readonly WindowHost host = new(new Window("test", new Vector2Int(270, 480), screenNeeded: false), stepped: true);
    readonly System.Collections.Generic.List<string> errors = new();
    /// <summary>
    /// The last photograph. It is null until the first Show, so At can't be asked before.
    /// </summary>
    Picture screen;

    /// <summary>
    /// A failed shader or draw need not change the few pixels that are asked for, so what is logged
    /// counts too.
    /// </summary>
    public PixelTests() => Log.received += (message, _, type) => { if (type is LogType.Error or LogType.Exception) errors.Add(message); };

    public void Dispose()
    {
        // The host goes first, so that errors logged while it closes are still counted.
        host.Dispose();
        Assert.Empty(errors);
    }

    /// <summary>By the screen's own pixels, from its middle.</summary>
    Color At(float x, float y) => screen.GetPixel((int)((x + 540) * screen.width / 1080), (int)((y + 960) * screen.height / 1920));

    void Show(int frames = 1)
    {
        for (int i = 0; i < frames; i++) host.StepFrame();
        screen = host.Photograph();
    }

    /// <summary>
    /// The orthographic size of 9.6 is half the height: 19.2 metres fill 1920 units. One metre is
    /// therefore 100 units of At, and a thing at x = 4 is found at 400.
    /// </summary>
    static Camera Look(Color background)
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        (camera.clearFlags, camera.backgroundColor, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, background, true, 9.6f);
        camera.transform.position = new Vector3(0, 0, -10);
        return camera;
    }

    static Canvas MakeCanvas() => new GameObject("canvas", typeof(Canvas)).GetComponent<Canvas>();

    /// <summary>
    /// Places an element by the middle of its parent. Under the canvas x and y are units of At; in
    /// nested elements they add up, so x = 100 inside a parent at (0, 500) is At(100, 500).
    /// </summary>
    static T Add<T>(Component parent, float x, float y, float width, float height, Color color) where T : Graphic
    {
        var place = (Rectangle)new GameObject("element", typeof(Rectangle)).transform;
        place.SetParent(parent.transform, false);
        (place.anchoredPosition, place.sizeDelta) = (new Vector2(x, y), new Vector2(width, height));
        T graphic = place.gameObject.AddComponent<T>();
        graphic.color = color;
        return graphic;
    }

    [Fact]
    public void A_shaken_picture_moves_over_the_edge_and_keeps_its_size()
    {
        Camera camera = Look(Color.blue);
        for (int i = -1; i <= 1; i += 2)
        {
            var pole = new GameObject("pole").AddComponent<MeshRenderer>();
            (pole.sharedMesh, pole.sharedMaterial) = (Engine.Shapes.Get(ShapeKind.Quad), new Material("Unlit") { color = Color.red });
            pole.transform.position = new Vector3(4 * i, 0, 0);
        }
        // Shifts the view by a tenth of 1080 and a twentieth of 1920, so it hangs over the right
        // and lower edges. Squeezing it into the screen would make the poles narrower. Their left
        // edges come to -400 + 108 - 50 = -342 and 458, and the right pole's other edge, 558, lies
        // past the screen's 540.
        camera.rect = new Rect(0.1f, -0.05f, 1, 1);
        Show();
        // 108 pixels to the right and 96 down.
        Assert.Equal((Color.red, Color.red, Color.blue), (At(-400 + 108 - 45, -96 - 45), At(400 + 108 - 45, -96 + 45), At(400 + 108 - 55, -96)));
    }

    [Fact]
    public void Sprites_show_only_inside_or_outside_masks_that_may_change()
    {
        Look(Color.black);
        var hole = new Picture(4, 4);
        hole.SetPixels(Enumerable.Repeat((Color32)Color.white, 16).ToArray());
        hole.Apply();
        // Makes a square four metres wide whatever the size of the white picture, because a
        // quarter of its width is taken as the pixels of one metre.
        SpriteRenderer Square(float x, MaskInteraction masks)
        {
            var square = new GameObject("square").AddComponent<SpriteRenderer>();
            (square.sprite, square.color, square.maskInteraction) = (new Sprite(Picture.white, new Rect(0, 0, Picture.white.width, Picture.white.height), new Vector2(0.5f, 0.5f), Picture.white.width / 4f), Color.red, masks);
            square.transform.position = new Vector3(x, 0, 0);
            return square;
        }
        Square(-3, MaskInteraction.Inside);
        Square(3, MaskInteraction.Outside);
        var mask = new GameObject("mask").AddComponent<SpriteMask>();
        // Four metres wide, over the inner halves of both squares.
        mask.sprite = new Sprite(hole, new Rect(0, 0, 4, 4), new Vector2(0.5f, 0.5f), 1);
        // Stretches the mask to six metres, from -3 to 3, so that its edges run through the
        // middles of the two squares.
        mask.transform.localScale = new Vector3(1.5f, 1, 1);
        Show();
        // From left to right: outside the mask and hidden, inside and shown, inside and hidden,
        // outside and shown.
        Assert.Equal((Color.black, Color.red, Color.black, Color.red), (At(-400, 0), At(-200, 0), At(200, 0), At(400, 0)));
        // The left half is wiped away.
        for (int i = 0; i < 8; i++) hole.SetPixel(i % 2, i / 2, new Color32(0, 0, 0, 0));
        // The eight cleared pixels are columns 0 and 1 in all four rows, so the mask now reaches
        // only from 0 to 3 metres.
        hole.Apply();
        Show();
        // The left square has lost the mask it needs; the right one is still under the half that
        // remains.
        Assert.Equal((Color.black, Color.black), (At(-200, 0), At(200, 0)));
    }

    [Fact]
    public void Masks_cut_also_where_they_are_turned()
    {
        Canvas canvas = MakeCanvas();
        // Outer reaches from -200 to 200 and inner, moved by 100, from -100 to 300. Both masks
        // together leave -100 to 200 of the red child.
        Image outer = Add<Image>(canvas, 0, 500, 400, 400, Color.blue), inner = Add<Image>(outer, 100, 0, 400, 200, Color.green);
        outer.gameObject.AddComponent<Mask>();
        inner.gameObject.AddComponent<Mask>();
        Add<Image>(inner, 0, 0, 900, 900, Color.red);
        // Comes after the masked elements and lies beside them, so it would vanish if the masks
        // went on cutting.
        Add<Image>(canvas, 400, 500, 80, 80, Color.white);

        var view = (Rectangle)Add<Image>(canvas, 0, -400, 400, 400, Color.blue).transform;
        view.gameObject.AddComponent<RectangleMask>();
        // The turned square's corners stand about 283 units from its middle. (0, -150) is 250
        // above the middle and inside only because of the turn; (220, -180) is 220 away both ways,
        // in the upright box but past the slanted edge.
        view.localEulerAngles = new Vector3(0, 0, 45);
        Add<Image>(view, 0, 0, 900, 900, Color.red);
        Add<Image>(canvas, 0, -800, 900, 80, Color.white);
        Show(2);
        Assert.Equal([Color.blue, Color.red, Color.blue, Color.white], new[] { At(-150, 500), At(150, 500), At(150, 650), At(400, 500) });
        // This point lies in inner but not in outer, so a mask is itself cut by the mask around
        // it.
        Assert.Equal(Color.clear, At(250, 560));
        // Inside the turned rectangle, and inside the upright box around it but not in the rectangle.
        Assert.Equal([Color.red, Color.red, Color.clear, Color.white], new[] { At(0, -400), At(0, -150), At(220, -180), At(-440, -800) });
    }

    /// <summary>
    /// Looks down on 400 boxes, each with one side facing almost straight up. Shading that relies
    /// on normals of length one at most could turn a box dark here.
    /// </summary>
    [Fact]
    public void Faces_that_look_straight_at_the_camera_are_lit()
    {
        const int Side = 20;
        Look(Color.black).transform.SetPose(new Vector3(0, 10, 0), Rotation.Euler(90, 0, 0));
        // Lays the boxes out in a grid with half a metre between them: 0 goes to (-5, -5) and 21
        // to (-4.5, -4.5).
        static Vector2 Place(int i) => new Vector2(i % Side - Side / 2, i / Side - Side / 2) * 0.5f;
        // Rounding makes some of the turned normals a little too long.
        for (int i = 0; i < Side * Side; i++)
        {
            var box = new GameObject("box").AddComponent<MeshRenderer>();
            (box.sharedMesh, box.sharedMaterial) = (Engine.Shapes.Get(ShapeKind.RoundedBox), new Material("Lit"));
            // The quarter turns about x choose which side looks up. The tilt stays below 0.04
            // degrees and serves only to vary the rounding.
            box.transform.SetPose(new Vector3(Place(i).x, 0, Place(i).y), Rotation.Euler(0, i * 5.3f, 0) * Rotation.Euler(i % 4 * 90, 0, i * 0.0001f));
            box.transform.localScale = Vector3.one * 0.4f;
        }
        Show();
        // The black background has no green, so a box that is missing or unlit falls below the
        // limit.
        Assert.DoesNotContain(Enumerable.Range(0, Side * Side), i => At(Place(i).x * 100, Place(i).y * 100).g < 0.1f);
    }

    [Fact]
    public void Shadows_fall_only_on_what_receives_them()
    {
        Quality.shadows = true;
        Look(Color.black).transform.SetPose(new Vector3(0, 10, 0), Rotation.Euler(90, 0, 0));
        new GameObject("sun").AddComponent<Light>().transform.rotation = Rotation.Euler(90, 0, 0);
        MeshRenderer Box(float x, float y, float width)
        {
            var box = new GameObject("box").AddComponent<MeshRenderer>();
            (box.sharedMesh, box.sharedMaterial) = (Engine.Shapes.Get(ShapeKind.Cube), new Material("Lit"));
            box.transform.position = new Vector3(x, y, 0);
            box.transform.localScale = new Vector3(width, 1, 3);
            return box;
        }
        Box(-3, 0, 2);
        // Apart from its place this box equals the first one, so the difference in brightness
        // measured below is the shadow.
        Box(0, 0, 2).receivesShadows = false;
        // Hangs between the camera and both boxes, from -5 to 5. ShadowsOnly keeps it from hiding
        // what it shades.
        Box(0, 4, 10).shadowCasting = ShadowCasting.ShadowsOnly;
        Show();
        Assert.InRange(At(0, 0).g - At(-300, 0).g, 0.2f, 1);
    }

    [Fact]
    public void Many_elements_take_few_draw_calls_and_keep_their_order()
    {
        Canvas canvas = MakeCanvas();
        // Ten columns and 17 rows of cards with three elements each make 510 elements, far more
        // than the draw calls allowed below.
        for (int i = 0; i < 170; i++)
        {
            Image card = Add<Image>(canvas, i % 10 * 100 - 450, i / 10 * 100 - 800, 90, 90, Color.red);
            Add<Image>(card, 0, 0, 60, 60, Color.blue);
            Label label = Add<Label>(card, 0, 0, 0, 0, Color.white);
            (label.text, label.fontSize, label.alignment) = ("中" + i % 10, 50, Alignment.MiddleCenter);
        }
        // Has the place of the last card, i = 169: 9 * 100 - 450 and 16 * 100 - 800. It was added
        // last, so it must hide that card.
        Image cover = Add<Image>(canvas, 450, 800, 90, 90, Color.green);
        Show(2);
        var device = (GlDevice)Drawing.device;
        // Counted from here, after two frames have built everything. The unchanged third frame
        // must build no mesh again.
        int before = device.drawCalls, built = Graphic.meshesBuilt;
        Show();
        Assert.InRange(device.drawCalls - before, 1, 12);
        Assert.Equal(built, Graphic.meshesBuilt);
        // The first point is 40 beside the middle of the first card, past the blue half width of
        // 30 but within the red 45.
        Assert.Equal([Color.red, Color.blue, Color.green], new[] { At(-410, -800), At(-450, -775), At(450, 800) });
        // The label stands on blue, which has no red, so strong red can come only from its white
        // letters. A whole row is searched, since where a stroke lies depends on the font.
        Assert.Contains(Enumerable.Range(-28, 56), x => At(-450 + x, -800).r > 0.8f);
    }

    sealed class Darker : Component
    {
        public Material material;
        public override void OnRenderImage(RenderTarget source, RenderTarget destination) => Drawing.Blit(source, destination, material);
    }

    /// <summary>
    /// The attribute puts this effect between the opaque things and the sprites, so it paints over
    /// the former and under the latter.
    /// </summary>
    [AfterOpaque]
    sealed class DepthShown : Component
    {
        public Material material;
        public override void OnRenderImage(RenderTarget source, RenderTarget destination) => Drawing.Blit(source, destination, material);
    }

    static MeshRenderer Quad(Material material, Vector3 at, float size = 4)
    {
        var quad = new GameObject("quad").AddComponent<MeshRenderer>();
        (quad.sharedMesh, quad.sharedMaterial) = (Engine.Shapes.Get(ShapeKind.Quad), material);
        quad.transform.position = at;
        quad.transform.localScale = Vector3.one * size;
        return quad;
    }

    [Fact]
    public void Effects_after_the_opaque_part_read_its_depth_and_leave_the_rest_alone()
    {
        Camera camera = Look(Color.green);
        (camera.nearClipPlane, camera.farClipPlane, camera.depthTextureMode) = (0, 20, DepthTexture.Depth);
        // Stands 10 metres from the camera. In an orthographic view depth grows evenly with
        // distance, so between near 0 and far 20 it is 10 / 20 = 0.5.
        Quad(new Material("Unlit"), new Vector3(0, 5, 0));
        Quad(new Material("Sprite") { color = Color.red }, new Vector3(0, -5, 0));
        // Must be registered before the material below asks for Depth by name. It paints the depth
        // as grey.
        Shader.Register(ShaderText.Read("depth", "shader Depth\ntexture _MainTex white\nfragment\nuniform sampler2D _CameraDepthTexture;\nvoid main() { pixel = vec4(vec3(texture(_CameraDepthTexture, uv.xy).r), 1); }"));
        camera.gameObject.AddComponent<DepthShown>().material = new Material("Depth");
        Show();
        // Half way between near and far, nothing there, and the sprite that came after the effect.
        Assert.Equal([0.5f, 1, 1], new[] { At(0, 500).r, At(-500, 0).g, At(0, -500).r }.Select(v => MathF.Round(v, 1)));
        // Nothing opaque stands here, so the effect alone would leave white. The missing green
        // proves that the sprite was drawn over it.
        Assert.Equal(0, At(0, -500).g);
    }

    [Fact]
    public void Lamps_light_what_is_near()
    {
        Look(Color.black);
        // With black surroundings, what can be seen on the wall comes from the lamp.
        Surroundings.ambientKind = AmbientKind.Color;
        Surroundings.ambientLight = Color.black;
        var lamp = new GameObject("lamp").AddComponent<Light>();
        (lamp.kind, lamp.color, lamp.range) = (LightKind.Point, Color.red, 6);
        lamp.transform.position = new Vector3(-3, 0, -1.5f);
        // Eleven metres are more than the 10.8 that the screen shows, so both points asked for lie
        // on the wall.
        MeshRenderer wall = Quad(new Material("Lit"), Vector3.zero, 11);
        Show();
        // The first point is straight behind the lamp, 1.5 metres away. The second is 7.5 metres
        // to the side, past the range of 6.
        Assert.True(At(-300, 0).r > 0.4f && At(-300, 0).g < 0.2f && At(450, 0).r < At(-300, 0).r / 2, At(-300, 0) + " " + At(450, 0));
        DestroyNow(wall.gameObject);
    }

    [Fact]
    public void Painted_light_takes_the_place_of_the_sky_s()
    {
        Look(Color.black);
        new GameObject("sun").AddComponent<Light>().baking = new LightBaking { isBaked = true, kind = 2 };
        var painted = new Picture(2, 1);
        painted.SetPixels([Color.red, Color.blue]);
        painted.Apply();
        // The first place stays empty, so the test also shows that the wall's index of 1 is
        // followed.
        Surroundings.lightmaps = [null, new Lightmap(painted)];
        MeshRenderer wall = Quad(new Material("Lit"), Vector3.zero);
        // All four corners share one coordinate, so the whole wall takes a single spot of the
        // lightmap: 0.5 * 0.5 + 0.5 = 0.75 across and 0.5 * 1 + 0 = 0.5 up, the middle of the blue
        // pixel.
        wall.mesh.SetUVs(1, Array.ConvertAll(new Vector4[4], static _ => new Vector4(0.5f, 0.5f, 0, 0)));
        // The right half of the picture is this one's.
        (wall.lightmapIndex, wall.lightmapScaleOffset) = (1, new Vector4(0.5f, 1, 0.5f, 0));
        Show();
        Assert.True(At(0, 0).b > 0.9f && At(0, 0).r < 0.2f, At(0, 0).ToString());
        // The wall keeps its index, which now leads to no picture, and light with red in it must
        // come back.
        Surroundings.lightmaps = [];
        Show();
        Assert.True(At(0, 0).r > 0.3f, At(0, 0).ToString());
    }

    [Fact]
    public void A_smaller_screen_is_drawn_with_fewer_pixels()
    {
        Look(Color.green);
        Screen.SetResolution(108, 192);
        Show();
        // Asked in the picture's own pixels, near its middle at (54, 96).
        Assert.Equal((108, Color.green), (screen.width, (Color)screen.GetPixel(50, 90)));
    }

    [Fact]
    public void Poses_and_sums_of_meshes_are_drawn_where_their_bones_stand()
    {
        Look(Color.black);
        Mesh quad = Engine.Shapes.Get(ShapeKind.Quad);
        var pair = new Mesh();
        pair.CombineMeshes([(quad, 0, Matrix.Translate(new Vector3(-2, 0, 0))), (quad, 0, Matrix.Translate(new Vector3(2, 0, 0)))]);
        // Corners 0 to 3 belong to the first quad and follow bone 0, corners 4 to 7 follow bone 1.
        // This relies on the sum keeping the order of its parts.
        pair.boneWeights = Enumerable.Range(0, 8).Select(i => new BoneWeight(i / 4)).ToArray();
        pair.bindPoses = [Matrix.identity, Matrix.identity];
        var body = new GameObject("body").AddComponent<SkinnedMeshRenderer>();
        (body.sharedMesh, body.sharedMaterial) = (pair, new Material("Unlit") { color = Color.red });
        Transform[] bones = [new GameObject("left").transform, new GameObject("right").transform];
        body.bones = bones;
        bones[1].position = new Vector3(0, 4, 0);
        // The body's own place and scale must not move what is drawn, since the bones alone
        // decide. Only the right quad is lifted, from (200, 0) to (200, 400).
        body.transform.position = new Vector3(1, 1, 0);
        body.transform.localScale = Vector3.one * 2;
        Show();
        Assert.Equal([Color.red, Color.black, Color.red], new[] { At(-200, 0), At(200, 0), At(200, 400) });

        // The baked pose stands there again in a plain renderer with the same place and no scale.
        var baked = new Mesh();
        // The bake is relative to the body's place but takes no account of its scale. The left
        // quad's middle, drawn at (-2, 0), is stored as (-3, -1), and a plain renderer at (1, 1)
        // brings it back.
        body.BakeMesh(baked);
        // Otherwise the red body would still be drawn at the very spots where blue is expected.
        body.enabled = false;
        var plain = new GameObject("plain").AddComponent<MeshRenderer>();
        (plain.sharedMesh, plain.sharedMaterial) = (baked, new Material("Unlit") { color = Color.blue });
        plain.transform.position = body.transform.position;
        Show();
        Assert.Equal([Color.blue, Color.black, Color.blue], new[] { At(-200, 0), At(200, 0), At(200, 400) });
    }

    static Shader White() => ShaderText.Read("own.shader", "shader Own\nfragment\nvoid main() { pixel = vec4(1); }\n");

    [Fact]
    public void Shaders_compiled_ahead_leave_the_picture_alone()
    {
        Look(Color.black);
        Quad(new Material("Unlit") { color = Color.red }, Vector3.zero);
        Show();
        // Nothing in the scene uses this white shader, so any trace that compiling it leaves on
        // the screen or in the device would spoil the next frame.
        new ShaderCollection { shaders = [White()] }.WarmUp();
        Show();
        Assert.Equal(Color.red, At(0, 0));
    }

    /// <summary>
    /// Draws 20 spheres, each with a mesh and a shader that the test lets go of, and asks the
    /// driver which of their objects are left. If nothing were freed, all 20 arrays would remain;
    /// up to 5 may.
    /// </summary>
    [Fact]
    public void The_device_forgets_what_nobody_can_reach()
    {
        Look(Color.black);
        var device = (GlDevice)Drawing.device;
        var names = new List<uint>();
        // Asks the driver about each name from 1 to 1000. Only the growth is compared later, since
        // other programs may exist already.
        int Programs() => Enumerable.Range(1, 1000).Count(name => device.gl.IsProgram((uint)name));
        int programs = Programs();
        for (int i = 0; i < 20; i++) ShowOnce();
        // Draw lists are used again, and may hold the last ones.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // Gives the device one more frame after the finalizers have run, before anything is
        // counted.
        Show();
        Assert.InRange(names.Count(device.gl.IsVertexArray), 0, 5);
        Assert.InRange(Programs() - programs, 0, 5);

        // Were this inlined, the last mesh and material could stay reachable from the test's own
        // stack frame during the collection.
        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        void ShowOnce()
        {
            Mesh mesh = Engine.Shapes.Make(ShapeKind.Sphere, Measures.Of(ShapeKind.Sphere));
            Drawing.DrawMesh(mesh, Matrix.identity, new Material(White()));
            host.StepFrame();
            // Read after the frame: by then the mesh has been drawn and has its array on the
            // device.
            names.Add(((GlMesh)mesh.device).array);
        }
    }

    /// <summary>As the static fields of a closed game hold them, until the game is opened again.</summary>
    [Fact]
    public void Pictures_of_a_closed_bundle_leave_the_device_and_come_back_when_they_show()
    {
        Look(Color.black);
        var red = new Picture(1, 1);
        red.SetPixel(0, 0, Color.red);
        Bundle bundle = Bundle.Open(BundleFormat.Write([new PackedAsset { path = "game/red.png", name = "red", bytes = red.ToPng() }]));
        var held = bundle.Load<Texture>("red");
        MeshRenderer quad = Quad(new Material("Unlit") { mainTexture = held }, Vector3.zero);
        Show();
        // Noted before the bundle is unloaded, because held.device need not lead to the old name
        // afterwards.
        uint name = ((GlTexture)held.device).handle;
        quad.enabled = false;
        bundle.Unload(true);
        // Asked with no frame in between, so the unloading itself must delete the texture.
        Assert.False(((GlDevice)Drawing.device).gl.IsTexture(name));
        quad.enabled = true;
        // The material still holds the texture object, which must find its pixels again although
        // the bundle is closed.
        Show();
        Assert.Equal(Color.red, At(0, 0));
    }

    [Fact]
    public void Targets_with_smaller_versions_look_even_from_afar()
    {
        Look(Color.black);
        var stripes = new Picture(512, 512);
        for (int x = 0; x < 512; x++)
            for (int y = 0; y < 512; y++) stripes.SetPixel(x, y, x % 7 < 3 ? Color.white : Color.black);
        stripes.Apply();
        // The first target has no smaller versions and is the counter-proof: there the stripes
        // must look uneven.
        RenderTarget[] targets = [new(512, 512), new(512, 512, mipMaps: true)];
        for (int i = 0; i < 2; i++)
        {
            Drawing.Blit(stripes, targets[i]);
            // 1.28 metres are 128 units or 32 pixels for 512 texels. So 16 texels fall on one
            // pixel, more than two whole stripes of 7. The plain target stands at y = -200, the
            // other at 200.
            Quad(new Material("Unlit") { mainTexture = targets[i] }, new Vector3(0, i * 4 - 2, 0), 1.28f);
        }
        Show();
        // The difference between the brightest and the darkest pixel of a row, near 0 for an even
        // grey. Steps of 4 units take one pixel after another from -56 to 52, inside the quad's 64
        // to each side.
        float Spread(float y) => Enumerable.Range(-14, 28).Select(x => At(x * 4, y).r).Max() - Enumerable.Range(-14, 28).Select(x => At(x * 4, y).r).Min();
        Assert.True(Spread(200) < 0.2f && Spread(-200) > 0.3f, "spread " + Spread(200) + " " + Spread(-200));
    }
}
