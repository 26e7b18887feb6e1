namespace Engine;

/// <summary>A picture that recorded commands read or write: a texture, the camera's own target, or one that they take for a while, by its name.</summary>
public readonly struct CommandPicture
{
    internal readonly Texture texture;

    /// <summary>Of a shader value, by which shaders find it too; 0 is none.</summary>
    internal readonly int name;

    CommandPicture(Texture texture, int name) => (this.texture, this.name) = (texture, name);

    /// <summary>What the camera draws on; without a camera the screen.</summary>
    public static CommandPicture cameraTarget => default;

    public static implicit operator CommandPicture(Texture texture) => new(texture, 0);
    public static implicit operator CommandPicture(string name) => new(null, PropertyName.Id(name));
    public static implicit operator CommandPicture(int name) => new(null, name);
}
