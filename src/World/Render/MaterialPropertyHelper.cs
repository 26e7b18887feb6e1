/// <summary>Gives a renderer numbers of its own for its materials, from its next switching on.</summary>
public class MaterialPropertyHelper : Component
{
    public List<CustomMaterialProperty.FloatValue> propertySet = new();
    MaterialBlock propertyBlock;

    public override void OnEnable()
    {
        propertyBlock = new MaterialBlock();
        Material own = GetComponent<Renderer>().material;
        foreach (CustomMaterialProperty.FloatValue value in propertySet) value.SetValue(own);
    }

    public override void OnDisable()
    {
        if (propertyBlock != null) GetComponent<Renderer>().SetBlock(null);
        propertyBlock = null;
    }

    /// <summary>
    /// Changes only the list; the material gets the number when OnEnable next runs. The first
    /// record with exactly this name is reused, so repeated calls do not pile up records.
    /// </summary>
    public void SetFloatValue(string name, float value)
    {
        CustomMaterialProperty.FloatValue record = propertySet.Find(p => p.propertyName == name);
        // The record is a class instance, so the value set below also reaches the one just added.
        if (record is null) propertySet.Add(record = new() { propertyName = name });
        record.value = value;
    }
}
