/*
 * Opens bundles by name, loads texts, sounds and other objects from them, and unloads one or all.
 */
namespace GoodMiner;

public interface IAssetsManager
{
    Bundle LoadAssetBundle(string abName);
    Bundle GetAssetBundle(string abName);
    void RemoveAssetBundle(string abName);
    void RemoveAllAssetBundle();
    TextAsset GetTextAsset(string abName, string path);
    SoundClip GetAudioClip(string abName, string path);
    EngineObject GetItem(string abName, string path);
}
