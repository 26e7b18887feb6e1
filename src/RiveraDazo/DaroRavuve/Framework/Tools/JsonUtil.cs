namespace vuskDaroRavuve.Scripts.Framework.Tools;

public static class JsonUtil
{
    public static string ToJson(object record) => RecordJson.Write(record);
    public static T ToObject<T>(string json) => RecordJson.Read<T>(json);
    public static object ToObject(Type type, string json) => RecordJson.Read(json, type);
}
