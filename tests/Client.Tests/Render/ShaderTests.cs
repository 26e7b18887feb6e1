/*
 * Tests finding shaders by name and the values a sprite's shader is given. Each test builds its
 * objects, steps the host so that the components do their work, and then checks the outcome.
 */
using Engine.Testing;
using Ostrel.Render;
using Render;

namespace Client.Tests.Render;

public sealed class ShaderTests : EngineTest
{
    [Fact]
    public void Listed_shaders_are_found_before_the_engines()
    {
        Assert.Equal(Shader.lit, ShaderCollectionWarmUp.Find("Lit"));
        Shader own = Shader.Find("Unlit"), second = Shader.Find("Sprite");
        own.name = second.name = "Own";
        var list = new GameObject("Shaders").AddComponent<ShaderCollectionWarmUp>();
        // Two shaders share a name here, so the first listed must win, and the null must be passed
        // over.
        list.m_Shaders.AddRange([null, own, second]);
        list.m_ShaderVariantCollections = [null, new ShaderCollection { shaders = [own, null] }];
        host.Step(1);
        Assert.Equal(own, ShaderCollectionWarmUp.Find("Own"));
        Assert.Null(ShaderCollectionWarmUp.Find("own"));
        DestroyNow(list.gameObject);
        Assert.Null(ShaderCollectionWarmUp.Find("Own"));
    }

    [Fact]
    public void A_sprites_shader_learns_its_part_of_the_texture_and_keeps_other_values()
    {
        var renderer = new GameObject("Flag").AddComponent<SpriteRenderer>();
        var picture = new Picture(8, 4);
        renderer.sprite = new Sprite(picture, new Rect(2, 1, 4, 2), default);
        var values = new MaterialBlock();
        values.SetFloat("_Glow", 3);
        renderer.SetBlock(values);
        renderer.gameObject.AddComponent<SpriteUVTranslate>();
        host.Step(1);
        renderer.GetBlock(values);
        // The part at 2, 1 of size 4, 2 in a picture of 8 by 4 gives 2/8, 1/4, 4/8 and 2/4.
        Assert.Equal((new Vector4(0.25f, 0.25f, 0.5f, 0.5f), 3f), (values.GetVector("_Rect"), values.GetFloat("_Glow")));
    }
}
