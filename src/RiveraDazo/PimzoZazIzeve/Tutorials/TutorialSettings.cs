/*
 * Stores the tutorials as a data asset, which TutorialManager reads through ResourceAssets.
 */
namespace ZAZIzeves.Scripts.GUI;

public class TutorialSettings : DataAsset
{
    public TutorialList tutorials = new();
}
