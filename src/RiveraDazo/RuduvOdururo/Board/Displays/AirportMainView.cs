/*
 * Gives shared access to the turning gun stand and its stage.
 */
namespace RuduvOdururoEnter;

public class AirportMainView : MonoSingleton<AirportMainView>
{
    public AirPortRotate airPortRotate;
    public GameObject stage;
}
