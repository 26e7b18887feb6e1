/*
 * Holds the fields of the version file and turns them from and into JSON. IsOne tests whether a
 * text has a non-empty files_url before anybody relies on it. FromJson then fills an object member
 * by member, and ToJson writes one back with the same options.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Ostrel.Common;

namespace Ostrel.Base;

/// <summary>The version file: where the resources of a version lie. Its own spellings are kept.</summary>
[ScriptSlots]
public class UpdateInfo
{
    /// <summary>
    /// FromJson looks these JSON names up with exact case, so a file that says Version leaves this
    /// at 0. The C# names can change freely, the JSON names cannot.
    /// </summary>
    [JsonPropertyName("version")] public long Version { get; set; }
    [JsonPropertyName("update_url")] public string UpdateUrl { get; set; }
    [JsonPropertyName("patch_url")] public string PatchUrl { get; set; }
    [JsonPropertyName("server_info_url")] public string ServerInfoUrl { get; set; }
    [JsonPropertyName("downdload_url")] public string DowndloadUrl { get; set; }
    [JsonPropertyName("downdload_url_china")] public string DowndloadUrlChina { get; set; }
    [JsonPropertyName("files_url")] public string FilesUrl { get; set; }
    [JsonPropertyName("review_files_url")] public string ReviewFilesUrl { get; set; }
    [JsonPropertyName("resource_url")] public string ResourceUrl { get; set; }
    [JsonPropertyName("reinstall_versions")] public long[] ReinstallVersions { get; set; }
    [JsonPropertyName("update_urls")] public string[] Update_Urls { get; set; }
    [JsonPropertyName("must_reinstall_versions")] public string[] MustReinstallVersions { get; set; }
    [JsonPropertyName("reviewing_version")] public long ReviewingVersion { get; set; }
    [JsonPropertyName("reviewing_server_info_url")] public string ReviewingServerInfoUrl { get; set; }
    [JsonPropertyName("res_key")] public string Res_Key { get; set; }
    [JsonPropertyName("ch_res_key")] public string Ch_Res_Key { get; set; }
    [JsonPropertyName("audio_key")] public string Audio_Key { get; set; }

    /// <summary>
    /// Lets a number stand in quotes, so "120" is read as 120. The resolver has to be set because
    /// FromJson asks these options for the type's members.
    /// </summary>
    static readonly JsonSerializerOptions options = new() { NumberHandling = JsonNumberHandling.AllowReadingFromString, TypeInfoResolver = new DefaultJsonTypeInfoResolver() };

    /// <summary>Whether a server's answer is a version file at all, and not somebody's log-in page.</summary>
    public static bool IsOne(string text) => Json.ReadMap(text)?.GetValueOrDefault("files_url") is string { Length: > 0 };

    /// <summary>A value of another kind counts as missing: people write this file, and one slip must not lock all players out.</summary>
    public static UpdateInfo FromJson(string text)
    {
        using JsonDocument document = JsonDocument.Parse(text.TrimStart('\ufeff'));
        var info = new UpdateInfo();
        // Goes through the members of the class, not those of the file: unknown names in the file
        // are ignored, and absent ones keep 0 or null. Text that is not JSON, or whose root is no
        // object, throws to the caller.
        foreach (JsonPropertyInfo member in options.GetTypeInfo(typeof(UpdateInfo)).Properties)
        {
            if (!document.RootElement.TryGetProperty(member.Name, out JsonElement value)) continue;
            // Each member has its own try, so "version": "abc" leaves Version at 0 and the loop
            // goes on with the next.
            try { member.Set(info, value.Deserialize(member.PropertyType, options)); }
            catch (JsonException) { Log.Warning("The version file's '" + member.Name + "' is left out: " + value.GetRawText() + " is no " + member.PropertyType.Name); }
        }
        return info;
    }

    /// <summary>
    /// Numbers that were read from quoted text are written as plain numbers, and missing texts as
    /// null.
    /// </summary>
    public static string ToJson(UpdateInfo info) => JsonSerializer.Serialize(info, options);
}
