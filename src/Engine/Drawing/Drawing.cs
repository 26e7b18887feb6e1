/*
 * Runs a frame from the cameras to the overlays. Frame takes back the last views, orders the
 * cameras, renders each and then empties what lasts one frame only. For each camera, Look makes
 * the complete view before the device plays it, with callbacks, commands and image effects in
 * between. Views move between "frame" and "spare", and those in "frame" stay readable until the
 * next Frame. Without a device the same path runs, but a list may wait until somebody reads
 * "views".
 */
namespace Engine;

/// <summary>Draws a frame: what every camera sees, then the overlays.</summary>
public static partial class Drawing
{
    static readonly List<DrawView> frame = new(), spare = new();
    static readonly List<Camera> cameras = new();
    static readonly List<SingleDraw> singles = new();
    static readonly List<SortingGroup> usedGroups = new();

    /// <summary>Null without a window.</summary>
    internal static DrawingDevice device;

    /// <summary>Off while nobody will see the screen: then only targets are drawn.</summary>
    internal static bool screenWanted = true;

    /// <summary>The draw list of the last frame, one entry for each drawn camera and one for the overlays.</summary>
    public static IReadOnlyList<DrawView> views
    {
        get
        {
            // Backwards, because ListLate may take the view out of the list.
            for (int i = frame.Count - 1; i >= 0; i--)
                if (frame[i].isUnlisted) ListLate(frame[i]);
            return frame;
        }
    }

    /// <summary>Draws a mesh in this frame only, without a scene object.</summary>
    /// <param name="camera">Null: all cameras that show the layer.</param>
    public static void DrawMesh(Mesh mesh, in Matrix placement, Material material, int layer = 0, Camera camera = null, int part = 0, MaterialBlock block = null)
    {
        if (mesh == null || material == null) return;
        MaterialBlock own = null;
        if (block is not null)
        {
            // Callers reuse their block for the next mesh.
            own = new MaterialBlock();
            own.values.CopyFrom(block.values);
        }
        singles.Add(new SingleDraw
        {
            item = new DrawItem { mesh = mesh, part = part, material = material, placement = placement, block = own, tint = Color.white },
            layer = layer, camera = camera,
        });
    }

    internal static void Frame()
    {
        // Views are reused, so one that a caller kept from the last frame is emptied here.
        foreach (DrawView view in frame) { view.Clear(); spare.Add(view); }
        frame.Clear();
        cameras.Clear();
        cameras.AddRange(Camera.all);
        // Stable, so that cameras of one depth keep their order.
        for (int i = 1; i < cameras.Count; i++)
            for (int k = i; k > 0 && Before(cameras[k], cameras[k - 1]); k--) (cameras[k], cameras[k - 1]) = (cameras[k - 1], cameras[k]);
        // Callbacks of earlier cameras run in between, so a camera may be gone when its turn
        // comes.
        foreach (Camera camera in cameras)
            if (camera != null) Render(camera);
        DrawOverlays();
        // After the overlays, which may still take a spare view. Those left over let go of
        // cameras, targets and skies but stay for reuse.
        foreach (DrawView view in spare) view.Forget();
        TellVisible();
        // Only now, as each camera and the overlays read the single draws for themselves.
        singles.Clear();
        briefCount = 0;
        RenderTarget.TidyPool();
    }

    static bool Before(Camera a, Camera b)
    {
        // Cameras with a target go first, so that screen cameras can show their pictures: one with
        // a target and depth 5 comes before a screen camera of depth −1.
        bool first = a.targetTexture != null, second = b.targetTexture != null;
        return first != second ? first : a.depth < b.depth;
    }

    internal static void Render(Camera camera)
    {
        // A camera without pixels gets no callbacks and no view.
        if (camera.pixelWidth < 1 || camera.pixelHeight < 1) return;
        Camera before = Camera.current;
        // Put back in the finally block, so a camera rendered from within another's callback hands
        // the outer one back, even after an exception.
        Camera.current = camera;
        try
        {
            // Before Look, so that what a callback moves or switches still counts for this
            // picture.
            camera.Tell(Callback.OnPreCull);
            // Null when nobody will see the result; callbacks, commands and image effects are
            // still called.
            DrawingDevice on = camera.targetTexture == null && !screenWanted ? null : device;
            DrawView view = Look(camera, on is not null);
            camera.Tell(Callback.OnPreRender);
            if (camera.HasCommands(CommandMoment.BeforeOpaque))
            {
                // These commands draw before DrawOpaque would clear, so clearing comes first and
                // is then turned off, or their drawing would be wiped away.
                on?.Clear(view);
                camera.PlayCommands(CommandMoment.BeforeOpaque, view);
                view.clear = CameraClear.Nothing;
            }
            on?.DrawOpaque(view);
            camera.PlayCommands(CommandMoment.AfterOpaque, view);
            ImageEffects.Run(camera, view.target, afterOpaque: true);
            on?.DrawRest(view);
            camera.PlayCommands(CommandMoment.BeforeImageEffects, view);
            view.target?.Drawn();
            TellDrawn();
            camera.Tell(Callback.OnPostRender);
            ImageEffects.Run(camera, view.target, afterOpaque: false);
            camera.PlayCommands(CommandMoment.AtEnd, view);
        }
        finally { Camera.current = before; }
    }

    /// <summary>
    /// A spare view still holds values of its last use, so the caller must set everything that
    /// drawing reads.
    /// </summary>
    internal static DrawView NewView()
    {
        DrawView view;
        if (spare.Count == 0) view = new DrawView();
        else
        {
            view = spare[^1];
            spare.RemoveAt(spare.Count - 1);
        }
        frame.Add(view);
        return view;
    }

    static DrawView Look(Camera camera, bool isDrawn)
    {
        DrawView view = NewView();
        view.camera = camera;
        // Turns a target that merely compares equal to null into a real null, on which the "?." in
        // Render relies.
        view.target = camera.targetTexture == null ? null : camera.targetTexture;
        view.pixels = camera.pixelRect;
        view.clear = camera.clearFlags;
        view.background = camera.backgroundColor;
        // The camera's own sky wins, then that of the surroundings, then the standard one.
        view.sky = camera.clearFlags != CameraClear.Sky ? null : camera.sky != null ? camera.sky : Surroundings.sky != null ? Surroundings.sky : Sky.standard;
        view.worldToCamera = camera.worldToCameraMatrix;
        view.projection = camera.drawnProjection;
        view.layers = camera.cullingMask;
        DrawCollector into = view.collector;
        into.camera = camera;
        into.eye = camera.transform.position;
        into.view = camera.transform.forward;
        into.parallel = camera.orthographic;
        // Collect culls with these planes and sorts by the eye set above, so both must come before
        // it.
        Camera.FillPlanes(view.projection * view.worldToCamera, view.planes);
        // A list can wait only if nothing in it is short-lived: single draws and brief instances
        // would be gone by the time it is read.
        view.isUnlisted = !isDrawn && singles.Count + lasting.Count + briefCount == 0;
        if (isDrawn) view.light.Find(into.eye);
        Collect(view);
        // After Collect, because the shadow box is fitted to the arranged opaque items. Null also
        // removes the shadow of an earlier use.
        view.shadow = isDrawn ? LookFromSun(view) : null;
        return view;
    }

    static void DrawOverlays()
    {
        const float deep = 100000;
        DrawView view = NewView();
        view.camera = null;
        view.target = null;
        view.pixels = new Rect(0, 0, Screen.width, Screen.height);
        view.clear = CameraClear.Depth;
        view.sky = null;
        view.shadow = null;
        // All bits set: every layer passes.
        view.layers = -1;
        view.worldToCamera = Matrix.Scale(new Vector3(1, 1, -1));
        // Makes world units screen pixels: on a screen 800 wide, x 0 becomes −1 and x 800 becomes
        // 1. Depth from −100000 to 100000 fits between the planes.
        view.projection = Matrix.Translate(new Vector3(-1, -1, 0)) * Matrix.Scale(new Vector3(2f / Screen.width, 2f / Screen.height, -1 / deep));
        DrawCollector into = view.collector;
        into.camera = null;
        // In front of that whole depth, so distances along the view are positive and a larger z is
        // farther away.
        into.eye = new Vector3(Screen.width / 2f, Screen.height / 2f, -deep);
        into.view = Vector3.forward;
        into.parallel = true;
        Camera.FillPlanes(view.projection * view.worldToCamera, view.planes);
        bool isDrawn = device is not null && screenWanted;
        view.isUnlisted = !isDrawn;
        Collect(view);
        // The view stays in "frame" and is listed on reading; ListLate drops it if it turns out
        // empty.
        if (view.isUnlisted) return;
        if (view.count == 0) Drop(view);
        else if (isDrawn)
        {
            device.DrawOpaque(view);
            device.DrawRest(view);
        }
    }

    static void Drop(DrawView view)
    {
        frame.Remove(view);
        spare.Add(view);
    }

    internal static void Reset()
    {
        // Views are let go here, not reused, so they hold nothing of the closed game.
        frame.Clear();
        spare.Clear();
        singles.Clear();
        device = null;
        screenWanted = true;
        ForgetRenderers();
        ForgetInstances();
    }
}
