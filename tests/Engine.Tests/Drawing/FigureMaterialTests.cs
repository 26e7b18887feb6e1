/*
 * Pins the names that code outside the shaders relies on: the values that the Figure, Flat Shadow
 * and Effect materials must have, and the keywords that are tied to a number. A renamed shader
 * value fails here by its name.
 */
using Engine.Testing;

namespace Engine.Tests;

public class FigureMaterialTests : EngineTest
{
    [Theory]
    [InlineData("Figure", "_Color _TintColor _MainTex _Grayness _SelfLightness _SliceAmount _UseDissolve _BurnSeed _SrcBlend _DstBlend _ZWrite")]
    [InlineData("Flat Shadow", "_GroundY _Shadow_Rotated _Shadow_Length _Shadow_Color _StencilComp")]
    [InlineData("Effect", "_Color _TintColor _MainTex _SrcBlend _DstBlend _ZWrite _Stencil _StencilComp _StencilOp")]
    public void Callers_find_the_values_they_look_for(string shader, string names) =>
        Assert.All(names.Split(' '), name => Assert.True(new Material(shader).HasProperty(name), name));

    /// <summary>
    /// Keyword and value are two views of one state: enabling must set the value to 1, disabling to
    /// 0, and both ways of asking must agree.
    /// </summary>
    [Theory]
    [InlineData("Figure", "GRAY_ON", "_EnableGray")]
    [InlineData("Figure", "SELF_LIGHT_ON", "_EnableSelfLight")]
    [InlineData("Figure", "DISSOLVE_ON", "_EnableDissolve")]
    [InlineData("Interface", "UI_BLINK", "_UseUIBlink")]
    public void A_switch_is_its_value(string shader, string keyword, string value)
    {
        var material = new Material(shader);
        material.EnableKeyword(keyword);
        Assert.Equal((1f, true), (material.GetFloat(value), material.IsKeywordEnabled(keyword)));
        material.DisableKeyword(keyword);
        Assert.Equal((0f, false), (material.GetFloat(value), material.IsKeywordEnabled(keyword)));
    }
}
