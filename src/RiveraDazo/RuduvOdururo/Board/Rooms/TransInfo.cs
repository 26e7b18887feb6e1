/*
 * Lists one room's places to build, gathered by SceneControl from the room's children.
 */
namespace RuduvOdururoEnter;

[Serializable]
public class TransInfo
{
    public List<Transform> pos = new();
}
