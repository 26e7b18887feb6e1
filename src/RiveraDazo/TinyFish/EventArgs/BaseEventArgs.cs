using System.Text.Json;

namespace RiveraDazo.TinyFish.EventArgs;

/// <summary>What an event tells. As a text it is JSON.</summary>
public abstract class BaseEventArgs
{
    static readonly JsonSerializerOptions plain = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    public override string ToString() => JsonSerializer.Serialize(this, GetType(), plain);
}
