namespace RunAndShootEnter;

/// <summary>What looks different after a win and after a loss.</summary>
[Serializable]
public class ResultImage
{
    public Image titleImage, bigImage, smallImage, goldImage;
}
