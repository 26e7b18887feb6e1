namespace Engine;

/// <summary>Shader values by name: what materials, property blocks and the global table have in common.</summary>
public abstract class ValueSetOwner : EngineObject
{
    internal readonly ValueSet values = new();

    public void SetFloat(int id, float value) => values.Set(id, value);
    public void SetFloat(string name, float value) => SetFloat(PropertyName.Id(name), value);
    public void SetInt(int id, int value) => values.Set(id, (float)value);
    public void SetInt(string name, int value) => SetInt(PropertyName.Id(name), value);
    public void SetColor(int id, Color value) => values.Set(id, (Vector4)value);
    public void SetColor(string name, Color value) => SetColor(PropertyName.Id(name), value);
    public void SetVector(int id, Vector4 value) => values.Set(id, value);
    public void SetVector(string name, Vector4 value) => SetVector(PropertyName.Id(name), value);
    public void SetMatrix(int id, Matrix value) => values.Set(id, value);
    public void SetMatrix(string name, Matrix value) => SetMatrix(PropertyName.Id(name), value);
    public void SetTexture(int id, Texture value) => values.Set(id, value);
    public void SetTexture(string name, Texture value) => SetTexture(PropertyName.Id(name), value);
    public void SetFloatArray(string name, float[] value) => values.Set(PropertyName.Id(name), (float[])value.Clone());
    public void SetVectorArray(string name, Vector4[] value) => values.Set(PropertyName.Id(name), (Vector4[])value.Clone());
}
