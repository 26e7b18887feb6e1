/*
 * Writes to the Label on the object itself, so one must be there.
 */
namespace vuskPimzoZadiEnter;

public static class CExtension
{
    public static void SetText(this GameObject obj, string text) => obj.GetComponent<Label>().text = text;
}
