/*
 * Holds the transform content for other code and does nothing itself.
 */
namespace RuduvOdururoEnter;

public class LayInfo : Component
{
    public Transform content;
}
