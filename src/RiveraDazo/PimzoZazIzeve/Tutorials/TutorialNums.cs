/*
 * Keeps a level's windows in the order they are shown.
 */
namespace ZAZIzeves.Scripts.GUI;

[Serializable]
public class TutorialNums
{
    public List<TutorialLevelDescription> windows = new();
}
