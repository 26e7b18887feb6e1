/*
 * Carries a sprite for GetSprite; the other getters throw NotImplementedException.
 */
namespace RunAndShootEnter.Params;

public class Param_Sprite(Sprite val) : AbsParams<Sprite>(val)
{
    public override Sprite GetSprite() => mVal;
}
