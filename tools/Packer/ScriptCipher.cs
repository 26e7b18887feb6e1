using Ostrel.Base;
using Ostrel.Common;

namespace Packer;

/// <summary>The encrypted form in which script bundles are stored, under a name of their own.</summary>
sealed class ScriptCipher(ContentSettings settings)
{
    const string Scripts = "luascript";

    static bool IsEncrypted(string bundle) => bundle.EndsWith(Scripts, StringComparison.Ordinal);

    public static string StoredName(string bundle) => IsEncrypted(bundle) ? bundle + ".zip" : bundle;

    public byte[] Store(string bundle, byte[] bytes) =>
        IsEncrypted(bundle) ? Aes.Encryptor(bytes, AlgorithmUtils.HashUtf8MD5(settings.Need("bundle_pass_phrase")), AssetBundleManager.VectorOf(bundle)) : bytes;
}
