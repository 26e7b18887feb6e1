/*
 * Gives other code one shared instance through which to reach outPointParent.
 */
namespace RuduvOdururoEnter;

public class OutPoint : MonoSingleton<OutPoint>
{
    public Transform outPointParent;
}
