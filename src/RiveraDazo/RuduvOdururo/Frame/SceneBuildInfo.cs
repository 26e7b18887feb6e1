namespace RuduvOdururoEnter;

/// <summary>One value for each place or lock of a room.</summary>
[Serializable]
public class SceneBuildInfo
{
    public List<int> sceneInfos = new();
}
