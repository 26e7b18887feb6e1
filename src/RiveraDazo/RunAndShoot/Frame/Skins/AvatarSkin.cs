namespace RunAndShootEnter;

/// <summary>A part of a body, and how it looks to one who owns it and to one who doesn't.</summary>
[Serializable]
public class AvatarSkin
{
    public GameObject mode;
    public Material originalMat, greyMat;
}
