/*
 * A material's name without folder or ending, the form that AssetUtility.GetMaterialPath takes.
 */
namespace RiveraDazo.TinyFish.Config;

public static class GameMaterialNameConst
{
    public const string waterwave = "waterwave";
}
