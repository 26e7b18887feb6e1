/*
 * Tags an object, on request with its inactive parts too, and bends shares by cubes: at 0.5 EaseIn
 * gives 0.125 and EaseOut, its mirror image, 0.875.
 */
namespace FallingUnblock;

public static class Utilities
{
    public static void SetTag(GameObject marked, string tag, bool recursive)
    {
        marked.tag = tag;
        if (!recursive) return;
        foreach (Transform part in marked.GetComponentsInChildren<Transform>(inactiveToo: true)) part.gameObject.tag = tag;
    }

    public static float EaseIn(float share) => share * share * share;
    public static float EaseOut(float share) => 1 - EaseIn(1 - share);
}
