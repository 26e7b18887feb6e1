/*
 * Turns objects into text or UTF-8 bytes, in pairs that must be used together. The typed pairs go
 * through TypedJson and return a plain object, which the caller casts; the content-only pair needs
 * the type from the caller. The value of wholeState has to be the same for writing and reading.
 */
using System.Text;
using RiveraDazo.Kits.Vorrik;

namespace Quenmoor;

public static partial class Utility
{
    /// <summary>Objects as text or bytes, and back.</summary>
    public static class Serialization
    {
        /// <summary>With the names of the classes.</summary>
        public static string Serialize_Json(object obj) => TypedJson.Write(obj, wholeState: false);
        public static object Deserialize_Json(string text) => TypedJson.Read(text, wholeState: false);

        public static string Serialize_Json_ContentOnly(object obj) => JsonHelper.ToJson(obj);
        public static T Deserialize_Json_ContentOnly<T>(string text) => JsonHelper.FromJson<T>(text);

        /// <summary>Private fields too.</summary>
        public static byte[] Serialize_Binary(object obj) => Encoding.UTF8.GetBytes(TypedJson.Write(obj, wholeState: true));
        public static object Deserialize_Binary(byte[] bytes) => TypedJson.Read(Encoding.UTF8.GetString(bytes), wholeState: true);
    }
}
