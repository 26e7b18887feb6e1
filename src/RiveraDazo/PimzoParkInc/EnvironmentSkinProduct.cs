/*
 * A store product that carries surroundings and their obstacle models; once unlocked, it waits one
 * yield and then makes itself the chosen skin.
 */
using System.Collections;

namespace PimzoParkInc;

public class EnvironmentSkinProduct : StoreProduct
{
    public GameObject environment;

    /// <summary>In the order of the level database.</summary>
    public GameObject[] obstacleModels = [];

    protected override void OnUnlocked() => GameController.instance.StartTask(SelectNext());

    IEnumerator SelectNext()
    {
        yield return null;
        GameController.SetEnvironmentSkin(this);
    }
}
