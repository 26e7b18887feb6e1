namespace PimzoParkingMaster;

/// <summary>A word and a face, drawn at random, for the end of a level.</summary>
public abstract class Verdict : Component
{
    public Image mytag, smileytag;
    public Sprite[] tags, smileytags;

    public override void Start()
    {
        mytag.sprite = tags[Chance.Range(0, tags.Length)];
        smileytag.sprite = smileytags[Chance.Range(0, smileytags.Length)];
    }
}
