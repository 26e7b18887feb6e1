namespace RuduvOdururoEnter;

// What the rooms still wait for.
public partial class AppData
{
    /// <summary>The rooms' button is lit: a lock can be opened, or something built.</summary>
    internal bool hasRoomWork => KeyNum > 0 || (Hammer > 0 && (SceneList.Count == 0 || Enumerable.Range(0, SceneList.Count).Any(room => !IsBuilt(room))));

    bool IsBuilt(int room) => !SceneList[room].sceneInfos.Where((hits, spot) => hits < ConfigManager.Instance.buildConfig.infos[room].buildNums[spot]).Any();

    /// <summary>Whoever has built all of a room has the keys of the next one, also when he left while its locks fell.</summary>
    /// <returns>How many he has just got.</returns>
    internal int TakeKeys()
    {
        int had = KeyNum, next = LockSceneIndex.IndexOf(0);
        if (next > 0 && IsBuilt(next - 1)) KeyNum = Math.Max(had, LockInfo[next].sceneInfos.Count(isOpen => isOpen == 0));
        return KeyNum - had;
    }
}
