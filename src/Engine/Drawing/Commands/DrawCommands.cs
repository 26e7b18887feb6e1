namespace Engine;

/// <summary>
/// Drawing steps that are written down once and played again and again: at a moment of a camera's picture
/// (<see cref="Camera.AddCommands"/>), or at once (<see cref="Run"/>).
/// </summary>
public sealed class DrawCommands
{
    readonly List<Action<CommandPlayer>> steps = new();

    public string name = "";

    /// <summary>Forgets all steps.</summary>
    public void Clear() => steps.Clear();

    public int count => steps.Count;

    /// <summary>What the following steps draw on, until they name another or the list ends.</summary>
    public void SetTarget(CommandPicture target) => steps.Add(p => p.SetTarget(target));

    public void ClearTarget(Color color) => steps.Add(p => p.Clear(CameraClear.Color, color));

    /// <summary>Clears depth and stencil alone.</summary>
    public void ClearDepth() => steps.Add(p => p.Clear(CameraClear.Depth, default));

    /// <summary>The part of the target that is drawn on, in its pixels.</summary>
    public void SetViewport(Rect pixels) => steps.Add(p => p.SetViewport(pixels));

    /// <summary>In place of the camera's own.</summary>
    public void SetViewProjection(Matrix worldToCamera, Matrix projection) => steps.Add(p => p.SetView(worldToCamera, projection));

    /// <param name="pass">−1 plays all passes.</param>
    public void DrawMesh(Mesh mesh, Matrix placement, Material material, int part = 0, int pass = -1, MaterialBlock block = null) =>
        steps.Add(p => p.Draw(new DrawItem { mesh = mesh, part = part, material = material, placement = placement, block = block, tint = Color.white, onlyPass = pass + 1 }));

    /// <summary>Draws what a renderer shows, with another material. One that is gone by then is left out.</summary>
    public void DrawRenderer(Renderer renderer, Material material, int part = 0, int pass = -1) => steps.Add(p => p.Draw(renderer, material, part, pass));

    /// <param name="material">Gets the source as "_MainTex"; null copies the pixels as they are.</param>
    public void Copy(CommandPicture source, CommandPicture destination, Material material = null, int pass = -1) =>
        steps.Add(p => p.Copy(source, destination, material, pass));

    /// <summary>Fills a target with what a material makes of nothing.</summary>
    public void Fill(CommandPicture destination, Material material, int pass) => steps.Add(p => p.Fill(destination, material, pass));

    /// <summary>A target for the rest of the list, or until it is given back. Shaders find it by its name.</summary>
    /// <param name="width">In pixels; −1 is the camera's, −2 half of that, and so on.</param>
    public void TakeTemporary(string name, int width, int height, TargetFormat format = TargetFormat.Color) =>
        steps.Add(p => p.Take(PropertyName.Id(name), width, height, format));

    public void GiveBackTemporary(string name) => steps.Add(p => p.GiveBack(PropertyName.Id(name)));

    public void SetGlobalTexture(string name, CommandPicture value) => steps.Add(p => Shader.global.SetTexture(name, p.Read(value)));
    public void SetGlobalVector(string name, Vector4 value) => steps.Add(_ => Shader.global.SetVector(name, value));
    public void SetGlobalFloat(string name, float value) => steps.Add(_ => Shader.global.SetFloat(name, value));
    public void SetGlobalColor(string name, Color value) => steps.Add(_ => Shader.global.SetColor(name, value));
    public void SetGlobalMatrix(string name, Matrix value) => steps.Add(_ => Shader.global.SetMatrix(name, value));

    /// <summary>Plays the list now, without a camera.</summary>
    public void Run() => Play(null, null);

    internal void Play(Camera camera, DrawView seen)
    {
        using var player = new CommandPlayer(camera, seen);
        foreach (Action<CommandPlayer> step in steps) Guard.Run(step, player, camera);
    }
}
