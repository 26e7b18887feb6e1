/*
 * Tests the driver that makes an instance of an effect template, attaches it, moves it through
 * time and gives it back. The tests cover the way back to the pool or to destruction, jumps to a
 * given time for tools, and stencil values that are set for a while and then restored.
 */
using Ostrel.Base;
using Ostrel.Battle;

namespace Battle.Tests;

public sealed class ParticleSystemDriverTests : EffectTest
{
    /// <summary>
    /// One second long, without repeat or start of its own, so that time moves only as a test makes
    /// it.
    /// </summary>
    static GameObject BareParticles()
    {
        var template = new GameObject("Template");
        ParticleSystem particles = template.AddComponent<ParticleSystem>();
        (particles.duration, particles.loop, particles.playOnStart) = (1, false, false);
        return template;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_effect_goes_back_unless_parts_of_it_are_gone(bool pooled)
    {
        GameObjectPool.GetPrefabPool().SetActive(PoolType.ParticleSystemDriver, pooled);
        GameObject template = BareParticles();
        SkillEffectConfig settings = template.AddComponent<SkillEffectConfig>();
        settings.bodyEffects = [new() { m_Effect = Part("body", template) }];

        var driver = new ParticleSystemDriver(template);
        GameObject first = driver.instance;
        driver.Attach(Node(0, 0, 3).transform, Vector3.up);
        Near(new Vector3(0, 1, 3), first.transform.position);
        driver.PrepareParticleSystem(4);
        driver.Destroy();
        // A second Destroy must do nothing; otherwise the pool could hold the same instance twice.
        driver.Destroy();
        host.Step();
        Assert.Equal(pooled, first != null);

        driver = new ParticleSystemDriver(template);
        Assert.Equal(pooled, driver.instance == first);
        // A pooled instance comes back with the duration 4 that was set on it before; a new one
        // has the 1 of the template.
        Assert.Equal(pooled ? 4 : 1, driver.particleSystem.duration);
        // A static switch, so it is put back in finally, or it would carry over into other tests.
        SkillEffectConfig.isOpenDestroy2 = true;
        try { driver.Attach(Node(0, 0, 0), Node(0, 0, 5), 1); }
        finally { SkillEffectConfig.isOpenDestroy2 = false; }
        GameObject broken = driver.instance;
        driver.Destroy();
        // This attachment leaves the instance without some of its parts, so it is destroyed even
        // with the pool on.
        Assert.True(broken == null);
    }

    /// <summary>
    /// Step takes a point in time, not a distance: 0.9 to 0.5 goes back, and each case has to end
    /// at the second number.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 0.5f)]
    [InlineData(0.35f, 0.5f)]
    [InlineData(0.45f, 0.5f)]
    [InlineData(0.9f, 0.5f)]
    [InlineData(0, 1)]
    public void Tools_see_an_effect_at_any_time(float from, float to)
    {
        var driver = new ParticleSystemDriver(BareParticles());
        driver.ResetSimulation(from);
        driver.Step(to);
        Assert.Equal(to, driver.particleSystem.time, 0.001f);
        driver.Simulate(0.1f, 1);
        Assert.Equal(to, driver.particleSystem.time, 0.001f); // In a game it plays by itself.
    }

    [Fact]
    public void Stencil_rules_are_lent()
    {
        var shared = new Material("Effect");
        shared.SetInt("_Stencil", 3);
        GameObject template = BareParticles();
        // The second material has no stencil value set, so the driver also meets one beside the
        // material it is to change.
        template.GetComponent<ParticleSystem>().sharedMaterials = [shared, new Material("Unlit")];
        var driver = new ParticleSystemStencilDriver(template);
        driver.InitStencilData();
        driver.SetStencil(7, (int)StencilCompare.Equal, (int)StencilOperation.Replace);
        Material own = driver.particleSystem.materials[0];
        Assert.Equal((7, 3, 2), (own.GetInt("_Stencil"), own.GetInt("_StencilComp"), own.GetInt("_StencilOp")));
        driver.Clear();
        // Clear brings back the 3 from the template, along with the comparison 8 and operation 0
        // that applied before SetStencil. The shared material kept its 3 throughout, as only the
        // instance's own materials were changed.
        Assert.Equal((3, 8, 0), (own.GetInt("_Stencil"), own.GetInt("_StencilComp"), own.GetInt("_StencilOp")));
        Assert.Equal(3, shared.GetInt("_Stencil"));
    }
}
