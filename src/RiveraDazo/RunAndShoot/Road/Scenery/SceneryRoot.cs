/*
 * Only holds a list of scenery objects for other code.
 */
namespace RunAndShootEnter;

public class SceneryRoot : Component
{
    public List<GameObject> listScenery;
}
