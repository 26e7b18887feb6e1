/*
 * Holds a text in one language; KeyUnit lists these under its key.
 */
namespace BrickRunnerEnter;

[Serializable]
public class ValueUnit
{
    public Language language;
    public string value = "";
}
