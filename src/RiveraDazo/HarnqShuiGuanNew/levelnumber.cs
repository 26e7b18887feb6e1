/*
 * Writes the stored level number into its label, or 1 if none is stored.
 */
namespace HarnqShuiGuanNew;

public class levelnumber : Component
{
    public override void Start() => GetComponent<Label>().text = "level " + levelloder.level;
}
