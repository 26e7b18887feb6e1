/// <summary>
/// Pairs the name of a shader property with a number and writes it either into a Material or into a
/// MaterialBlock.
/// </summary>
public static class CustomMaterialProperty
{
    /// <summary>A number that a renderer's materials get.</summary>
    [Serializable]
    public class FloatValue
    {
        public string propertyName = "";
        public float value;

        public void SetValue(Material material) => material.SetFloat(propertyName, value);
        public void SetValue(MaterialBlock block) => block.SetFloat(propertyName, value);
    }
}
