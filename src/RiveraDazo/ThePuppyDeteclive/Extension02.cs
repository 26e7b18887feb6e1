namespace ThePuppyDeteclive;

/// <summary>Calls that come some seconds later, unless the level ends first.</summary>
public static class Extension02
{
    public static void DelayCallAction(this ExtensionToolDelay self, Action<int> action, int num, float timer) =>
        ExtensionToolManager.Instance.DelayCallAction(action, num, timer);

    /// <summary>Only one of these waits at a time: a new one takes its place.</summary>
    public static void DelayCallAction(this ExtensionToolDelay self, Action action, float timer) => ExtensionToolManager.Instance.DelayCallAction(action, timer);

    public static void DelayCallAction(this ExtensionToolDelay self, Action<EachRoundData, List<DogInfo>> action, EachRoundData eachRoundData, List<DogInfo> availableDogs, float timer) =>
        ExtensionToolManager.Instance.DelayCallAction(action, eachRoundData, availableDogs, timer);

    public static void DelayCallAction(this ExtensionToolDelay self, Action<ClearRoundInfo> action, ClearRoundInfo clearRoundInfo, float timer) =>
        ExtensionToolManager.Instance.DelayCallAction(action, clearRoundInfo, timer);

    /// <remarks>Kept: nothing is destroyed.</remarks>
    public static void DelayDestroySelf(this ExtensionToolDelay self, GameObject go, float waitTime) { }
}
