/// <summary>Named lists of resources.</summary>
public class ResTag : Component
{
    static readonly System.Text.Json.JsonSerializerOptions withFields = new() { IncludeFields = true };

    public string cTag = "mini";
    public List<ResTagItem> tags = new();
    public string parseList = "";
    public EngineObject parsefile;

    public List<string> GetTags() => tags.Select(t => t.tag).ToList();

    public static string ToJson(object o) => System.Text.Json.JsonSerializer.Serialize(o, withFields);
    public static T ToObj<T>(string s) => System.Text.Json.JsonSerializer.Deserialize<T>(s, withFields);
}
