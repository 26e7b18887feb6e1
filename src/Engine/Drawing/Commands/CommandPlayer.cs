/*
 * Runs the steps of a command list one after another, gathering draws into one pending view that
 * is handed to the device as late as possible. The first draw opens that view with the current
 * target, viewport and matrices; whatever changes one of these, reads a picture or blits has to
 * flush first, so that the device sees everything in recorded order. Targets borrowed on the way
 * belong to the player, which gives them back when it is disposed, after a last flush.
 */
namespace Engine;

/// <summary>Plays recorded steps: gathers what is drawn on one target, and keeps the targets that the list has taken.</summary>
sealed class CommandPlayer : IDisposable
{
    readonly Camera camera;
    /// <summary>
    /// Null stands for the screen, here and in the current target.
    /// </summary>
    readonly RenderTarget own;
    readonly Rect ownPart;
    readonly Dictionary<int, RenderTarget> taken = new();
    /// <summary>
    /// Kept until disposal, because a step may have set such a copy as a global texture that later
    /// steps still read.
    /// </summary>
    readonly List<RenderTarget> copies = new();

    DrawView view;
    RenderTarget target;
    Rect pixels;
    Matrix worldToCamera = Matrix.identity, projection = Matrix.identity;

    public CommandPlayer(Camera camera, DrawView seen)
    {
        this.camera = camera;
        if (camera is null) ownPart = new Rect(0, 0, Screen.width, Screen.height);
        else
        {
            (own, ownPart) = (seen.target, camera.pixelRect);
            (worldToCamera, projection) = (seen.worldToCamera, seen.projection);
        }
        (target, pixels) = (own, ownPart);
    }

    /// <summary>
    /// A name wins over a texture, and a picture with neither is the camera's own target. A name
    /// works only between its Take and its GiveBack; otherwise this throws.
    /// </summary>
    RenderTarget Target(CommandPicture picture) =>
        picture.name != 0 ? taken.GetValueOrDefault(picture.name) ?? throw new InvalidOperationException("The commands have taken no target of this name")
        : picture.texture is null ? own
        : picture.texture as RenderTarget ?? throw new ArgumentException("'" + picture.texture.name + "' can be read only; draw on a RenderTarget");

    static Rect Whole(RenderTarget target) => new(0, 0, target.width, target.height);

    public void SetTarget(CommandPicture picture)
    {
        Flush();
        target = Target(picture);
        pixels = ReferenceEquals(target, own) ? ownPart : Whole(target);
    }

    public void SetViewport(Rect part)
    {
        Flush();
        pixels = part;
    }

    public void SetView(Matrix worldToCamera, Matrix projection)
    {
        Flush();
        (this.worldToCamera, this.projection) = (worldToCamera, projection);
    }

    /// <summary>
    /// Copies the current settings into a new view, so later changes to the fields don't reach a
    /// view that is already open.
    /// </summary>
    DrawView Begin()
    {
        if (view is not null) return view;
        view = Drawing.NewView();
        (view.camera, view.target, view.pixels, view.clear, view.sky, view.shadow) = (null, target, pixels, CameraClear.Nothing, null, null);
        (view.worldToCamera, view.projection, view.layers) = (worldToCamera, projection, -1);
        DrawCollector into = view.collector;
        // The camera looks along its −z, so the view direction is the negated third column of the
        // inverse.
        Matrix placed = worldToCamera.inverse;
        (into.camera, into.eye, into.view, into.parallel) = (camera, placed.position, -(Vector3)placed.GetColumn(2), camera is null || camera.orthographic);
        view.light.Find(into.eye);
        return view;
    }

    public void Clear(CameraClear what, Color color)
    {
        Flush();
        DrawView cleared = Begin();
        (cleared.clear, cleared.background) = (what, color);
        // Sent at once, so the clearing happens even if nothing is drawn afterwards, and the next
        // view starts without one.
        Flush();
    }

    public void Draw(DrawItem item)
    {
        if (item.mesh != null && item.material != null) Begin().collector.Add(item);
    }

    public void Draw(Renderer renderer, Material material, int part, int pass)
    {
        if (renderer == null || material == null) return;
        DrawCollector into = Begin().collector;
        // The renderer adds all its parts, then those wanted are moved together and the rest cut
        // off. With first = 3 and parts 0, 1, 2 added, asking for part 1 moves item 4 to place 3
        // and leaves a count of 4.
        int first = into.count, kept = first;
        renderer.Draw(into);
        for (int i = first; i < into.count; i++)
        {
            DrawItem item = into.items[i];
            if (item.part != part) continue;
            (item.material, item.onlyPass) = (material, pass + 1);
            into.items[kept++] = item;
        }
        into.count = kept;
    }

    /// <summary>Draws what was gathered, in its order.</summary>
    void Flush()
    {
        if (view is null) return;
        view.ArrangeAsAdded();
        if (target is not null || Drawing.screenWanted) Drawing.device?.DrawOpaque(view);
        if (target is null) ImageEffects.screenDrawings++;
        else target.Drawn();
        view = null;
    }

    /// <summary>A picture to read. What the camera draws on is copied first, since it cannot be read while it is drawn.</summary>
    public Texture Read(CommandPicture picture)
    {
        // Pending draws may be aimed at the very picture that is about to be read.
        Flush();
        if (picture.texture is not null) return picture.texture;
        if (picture.name != 0) return Target(picture);
        RenderTarget copy = RenderTarget.Borrow((int)ownPart.width, (int)ownPart.height, own?.format ?? TargetFormat.Color);
        copies.Add(copy);
        if (own is not null || Drawing.screenWanted) Drawing.device?.CopyPart(own, ownPart, copy);
        return copy;
    }

    public void Copy(CommandPicture from, CommandPicture to, Material material, int pass) => Blit(Read(from), to, material, pass);

    public void Fill(CommandPicture to, Material material, int pass)
    {
        Flush();
        Blit(null, to, material, pass);
    }

    void Blit(Texture source, CommandPicture to, Material material, int pass)
    {
        RenderTarget destination = Target(to);
        if (destination is null) ImageEffects.screenDrawings++;
        else destination.Drawn();
        if (destination is null && !Drawing.screenWanted) return;
        Rect part = ReferenceEquals(destination, own) ? ownPart : Whole(destination);
        Drawing.device?.Blit(source, destination, part, material == null ? null : material, pass);
    }

    public void Take(int name, int width, int height, TargetFormat format)
    {
        GiveBack(name);
        // With a whole of 1920, −1 gives 1920 and −2 gives 960; a negative size never falls below
        // 1 pixel.
        int Size(int wanted, float whole) => wanted < 0 ? Math.Max((int)whole / -wanted, 1) : wanted;
        RenderTarget made = taken[name] = RenderTarget.Borrow(Size(width, ownPart.width), Size(height, ownPart.height), format);
        Shader.global.SetTexture(name, made);
    }

    public void GiveBack(int name)
    {
        Flush();
        if (!taken.Remove(name, out RenderTarget target)) return;
        // Later draws must not land on a target that was returned, so drawing goes back to the
        // camera's own.
        if (ReferenceEquals(this.target, target)) (this.target, pixels) = (own, ownPart);
        RenderTarget.GiveBack(target);
    }

    public void Dispose()
    {
        Flush();
        foreach (RenderTarget target in taken.Values) RenderTarget.GiveBack(target);
        foreach (RenderTarget copy in copies) RenderTarget.GiveBack(copy);
    }
}
