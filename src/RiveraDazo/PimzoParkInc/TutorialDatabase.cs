/*
 * Holds the tutorials; the controller takes the first whose level matches.
 */
namespace PimzoParkInc;

public class TutorialDatabase : DataAsset
{
    public List<TutorialInfo> tutorials = new();
}
