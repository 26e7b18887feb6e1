/*
 * Compares the tag or name of an object or component with a text by ==, so capitals count, and
 * gives back only a bool.
 */
namespace RiveraDazo.DadUderu.Script.Runtime;

/// <summary>Compares texts without carrying them into the scripts.</summary>
public static class ZM_Compare
{
    public static bool CompareTag(GameObject target, string tag) => target.tag == tag;
    public static bool CompareTag(Component target, string tag) => target.tag == tag;
    public static bool CompareName(GameObject target, string name) => target.name == name;
    public static bool CompareName(Component target, string name) => target.name == name;
}
