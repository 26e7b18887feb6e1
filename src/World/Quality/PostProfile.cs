/// <summary>Which effects lie over the finished picture, and how strong they are. One that is not set is not part of the profile.</summary>
public class PostProfile : DataAsset
{
    public BloomSettings bloom;
    public ColorGradingSettings colorGrading;

    public IEnumerable<PostEffect> effects => new PostEffect[] { bloom, colorGrading }.Where(e => e is not null);
}
