namespace Engine;

/// <summary>A value for a shader: numbers stand in the vector, everything else in the object.</summary>
struct ShaderValue
{
    public Vector4 vector;

    /// <summary>A texture, a boxed matrix or an array; null for plain numbers.</summary>
    public object other;
}
