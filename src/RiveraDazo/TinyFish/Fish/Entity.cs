using System.Text.Json;

namespace RiveraDazo.TinyFish;

/// <summary>What fish and levels have in common.</summary>
public class Entity
{
    /// <summary>Vectors offer much that follows from their numbers.</summary>
    static readonly JsonSerializerOptions plain = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    public int EntityId, EntityType;

    /// <summary>Takes the fields of the text, and a number of its own where that has none.</summary>
    public void InitFromJSON(string text)
    {
        EntityId = Utilities.Utilities.GenerateRandomCode(6);
        Type type = GetType();
        object read = JsonSerializer.Deserialize(text, type, plain);
        using var given = JsonDocument.Parse(text);
        foreach (System.Reflection.FieldInfo field in type.GetFields())
            if (given.RootElement.TryGetProperty(field.Name, out _)) field.SetValue(this, field.GetValue(read));
    }

    public override string ToString() => JsonSerializer.Serialize(this, GetType(), plain);
}
