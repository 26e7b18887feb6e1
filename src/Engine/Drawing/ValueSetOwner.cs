namespace Engine;

/// <summary>
/// Shader values by name: what materials, property blocks and the global table have in common. Every call takes a name or
/// its number (<see cref="PropertyName.Id"/>). A value that nobody set reads as 0, white or an empty list.
/// </summary>
public abstract class ValueSetOwner : EngineObject
{
    internal readonly ValueSet values = new();

    /// <summary>Where reading looks; materials go on to the shader's defaults.</summary>
    private protected virtual bool Find(int id, out ShaderValue value) => values.TryGet(id, out value);

    public void SetFloat(int id, float value) => values.Set(id, new Vector4(value, 0, 0, 0));
    public void SetFloat(string name, float value) => SetFloat(PropertyName.Id(name), value);
    public void SetInt(int id, int value) => SetFloat(id, value);
    public void SetInt(string name, int value) => SetFloat(PropertyName.Id(name), value);
    public void SetColor(int id, Color value) => values.Set(id, (Vector4)value);
    public void SetColor(string name, Color value) => SetColor(PropertyName.Id(name), value);
    public void SetVector(int id, Vector4 value) => values.Set(id, value);
    public void SetVector(string name, Vector4 value) => SetVector(PropertyName.Id(name), value);
    public void SetMatrix(int id, Matrix value) => values.Set(id, (object)value);
    public void SetMatrix(string name, Matrix value) => SetMatrix(PropertyName.Id(name), value);
    public void SetTexture(int id, Texture value) => values.Set(id, (object)value);
    public void SetTexture(string name, Texture value) => SetTexture(PropertyName.Id(name), value);
    public void SetFloatArray(int id, float[] value) => values.Set(id, value.Clone());
    public void SetFloatArray(string name, float[] value) => SetFloatArray(PropertyName.Id(name), value);
    public void SetVectorArray(int id, Vector4[] value)
    {
        // Crowds write theirs in every frame. Nobody else holds the old one.
        if (!values.TryGet(id, out ShaderValue old) || old.other is not Vector4[] own || own.Length != value.Length) own = new Vector4[value.Length];
        value.CopyTo(own, 0);
        values.Set(id, own);
    }

    public void SetVectorArray(string name, Vector4[] value) => SetVectorArray(PropertyName.Id(name), value);

    public float GetFloat(int id) => Find(id, out ShaderValue v) ? v.vector.x : 0;
    public float GetFloat(string name) => GetFloat(PropertyName.Id(name));
    public int GetInt(int id) => (int)MathF.Round(GetFloat(id));
    public int GetInt(string name) => GetInt(PropertyName.Id(name));
    public Color GetColor(int id) => GetVector(id);
    public Color GetColor(string name) => GetVector(PropertyName.Id(name));
    public Vector4 GetVector(int id) => Find(id, out ShaderValue v) ? v.vector : default;
    public Vector4 GetVector(string name) => GetVector(PropertyName.Id(name));
    public Matrix GetMatrix(int id) => Find(id, out ShaderValue v) && v.other is Matrix m ? m : Matrix.identity;
    public Matrix GetMatrix(string name) => GetMatrix(PropertyName.Id(name));
    public Texture GetTexture(int id) => Find(id, out ShaderValue v) && v.other is Texture { destroyed: false } t ? t : null;
    public Texture GetTexture(string name) => GetTexture(PropertyName.Id(name));
    public float[] GetFloatArray(int id) => Find(id, out ShaderValue v) && v.other is float[] a ? (float[])a.Clone() : [];
    public float[] GetFloatArray(string name) => GetFloatArray(PropertyName.Id(name));
    public Vector4[] GetVectorArray(int id) => Find(id, out ShaderValue v) && v.other is Vector4[] a ? (Vector4[])a.Clone() : [];
    public Vector4[] GetVectorArray(string name) => GetVectorArray(PropertyName.Id(name));

    /// <summary>How often a texture repeats, kept as the first half of the value "NAME_ST".</summary>
    public void SetTextureScale(string name, Vector2 scale)
    {
        Vector4 old = Placement(name);
        SetVector(name + "_ST", new Vector4(scale.x, scale.y, old.z, old.w));
    }

    /// <summary>How far a texture is moved, as a share of its size.</summary>
    public void SetTextureOffset(string name, Vector2 offset)
    {
        Vector4 old = Placement(name);
        SetVector(name + "_ST", new Vector4(old.x, old.y, offset.x, offset.y));
    }

    public Vector2 GetTextureScale(string name) => new(Placement(name).x, Placement(name).y);
    public Vector2 GetTextureOffset(string name) => new(Placement(name).z, Placement(name).w);

    Vector4 Placement(string name) => Find(PropertyName.Id(name + "_ST"), out ShaderValue v) ? v.vector : new Vector4(1, 1, 0, 0);
}
