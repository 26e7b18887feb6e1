using System;
using System.Collections.Generic;
using System.IO;
using System.Text.Json;
using Ostrel.Base;
using Ostrel.Common;

namespace Packer;

/// <summary>The encrypted form in which script bundles are stored, under a name of their own.</summary>
sealed class ScriptCipher(string settings)
{
    const string Scripts = "luascript", PassPhrase = "bundle_pass_phrase";

    static bool IsEncrypted(string bundle) => bundle.EndsWith(Scripts, StringComparison.Ordinal);

    public static string StoredName(string bundle) => IsEncrypted(bundle) ? bundle + ".zip" : bundle;

    public byte[] Store(string bundle, byte[] bytes) =>
        IsEncrypted(bundle) ? Aes.Encryptor(bytes, AlgorithmUtils.HashUtf8MD5(Phrase()), AssetBundleManager.VectorOf(bundle)) : bytes;

    string Phrase()
    {
        Dictionary<string, JsonElement> values = File.Exists(settings) ? JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(settings)) : new();
        return values.TryGetValue(PassPhrase, out JsonElement phrase) ? phrase.GetString() : throw new FormatException(SourceFolder.Settings + ":1: '" + PassPhrase + "' is missing, and script bundles are stored encrypted");
    }
}
