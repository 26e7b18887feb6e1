/*
 * Drives a headless client through its stages in order: AssetsUpdator must report completion, then
 * AssetLoader must be ready, and then each name under words/ is loaded and printed with its text.
 * Wait stands between the stages and keeps the host running until a condition holds, so nothing
 * starts before the stage ahead of it has ended.
 */
using Ostrel.Base;
using Ostrel.Sdk;

namespace Client.Tests.Update;

/// <summary>A whole client that updates itself and then loads everything, telling each text on the console.</summary>
static class UpdatingClient
{
    public static void Run(string install, string data)
    {
        Log.toConsole = false;
        Log.received += (message, _, type) => { if (type is LogType.Error or LogType.Exception) Console.Error.WriteLine(message); };
        using var host = new HeadlessHost(new HostOptions { installFolder = install, dataFolder = data });
        BasicPhone.Register();
        bool isUpdated = false;
        // Subscribed before the component exists, so a completion raised as soon as it is added
        // still counts.
        AssetsUpdator.OnCompleted += () => isUpdated = true;
        new GameObject("Updator").AddComponent<AssetsUpdator>();
        Wait(host, () => isUpdated);
        new GameObject("Loader").AddComponent<AssetLoader>();
        Wait(host, () => AssetLoader.IsReady);
        foreach (string name in AssetBundleManager.hashRemote.GetListKeys().Where(n => n.StartsWith("words/", StringComparison.Ordinal)).Order(StringComparer.Ordinal).ToArray())
        {
            // Reset for each name: the wait below ends only once the callback has delivered
            // something other than null.
            object text = null;
            AssetLoader.LoadAssetAsync(name, "", asset => text = asset);
            Wait(host, () => text is not null);
            Console.WriteLine(name + " " + ((TextAsset)text).text);
        }
    }

    static void Wait(HeadlessHost host, Func<bool> holds)
    {
        if (!host.RunReal(holds, 30)) throw new TimeoutException("The client does not come on");
    }
}
