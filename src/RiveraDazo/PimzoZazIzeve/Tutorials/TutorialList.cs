/*
 * Keeps the tutorials of all levels, searched by TutorialManager.
 */
namespace ZAZIzeves.Scripts.GUI;

[Serializable]
public class TutorialList
{
    public List<TutorialLevel> levels = new();
}
