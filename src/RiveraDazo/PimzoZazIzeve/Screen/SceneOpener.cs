/*
 * Lets a bound event load a scene by its name.
 */
namespace ZAZIzeves.Scripts.GameGUI;

public class SceneOpener : Component
{
    public void OpenScene(string scene) => Scenes.Load(scene);
}
