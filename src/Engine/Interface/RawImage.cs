namespace Engine;

/// <summary>Shows any texture, or a part of it.</summary>
public class RawImage : Graphic
{
    [Stored("texture")] Texture _texture;
    [Stored("uvRect")] Rect _uvRect = new(0, 0, 1, 1);

    public Texture texture
    {
        get => _texture;
        set
        {
            if (_texture == value) return;
            _texture = value;
            SetMaterialDirty();
        }
    }

    /// <summary>The part of the texture that shows; above 1 it repeats, when the texture does.</summary>
    public Rect uvRect { get => _uvRect; set { _uvRect = value; SetVerticesDirty(); } }

    public override Texture mainTexture => _texture;

    public override void SetNativeSize()
    {
        if (_texture == null) return;
        rectangle.anchorMax = rectangle.anchorMin;
        rectangle.sizeDelta = new Vector2(_texture.width * _uvRect.width, _texture.height * _uvRect.height);
    }

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        mesh.Clear();
        mesh.AddQuad(rectangle.rect, color, _uvRect);
    }
}
