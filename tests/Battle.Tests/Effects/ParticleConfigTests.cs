/*
 * Checks how ParticleConfig arranges the parts of an effect between a source and a target, and by
 * which angle attackers turn. The first test runs one config through Initialize, Tweak and Reset,
 * first as for a later target and then as for the first one.
 */
using Ostrel.Battle;

namespace Battle.Tests;

public sealed class ParticleConfigTests : EffectTest
{
    [Fact]
    public void Later_targets_see_what_flies_and_what_hits_and_a_reset_shows_all()
    {
        var effect = new GameObject("Effect");
        effect.SetActive(false);
        ParticleConfig config = effect.AddComponent<ParticleConfig>();
        (config.sourceEffect, config.flyingEffect, config.destEffect, config.centerFlipedEffect) = (Part("source", effect), Part("flying", effect), Part("dest", effect), Part("center", effect));
        config.centerFlipedEffect.transform.localPosition = Vector3.up;
        // A point in the flying part's own space. Tweak has to place that part so that this point
        // meets the target, whatever the part's position becomes.
        config.destPoint = new Vector3(0, 2, 0);
        effect.SetActive(true);

        config.Initialize(false, null);
        config.Tweak(Node(0, 5, 0), Node(0, 1, 0));
        // For a later target the parts at the source and at the centre stay hidden, so that they
        // do not show once per target.
        Assert.Equal((false, true, true, false), (config.sourceEffect.activeSelf, config.flyingEffect.activeSelf, config.destEffect.activeSelf, config.centerFlipedEffect.activeSelf));
        Near(new Vector3(0, 1, 0), config.destEffect.transform.position);
        Near(new Vector3(0, 1, 0), config.flyingEffect.transform.TransformPoint(config.destPoint));
        Near(new Vector3(0, 1, 0), config.centerFlipedEffect.transform.localPosition);

        // Reset has to undo the hiding before the config is used again. This time the centre part
        // takes part and, as the source stands above the target, is turned by 180 degrees around
        // z.
        config.Reset();
        config.Initialize(true, null);
        config.Tweak(Node(0, 5, 0), Node(0, 1, 0));
        Assert.True(config.sourceEffect.activeSelf);
        Near(Vector3.zero, config.centerFlipedEffect.transform.position);
        Assert.Equal(180, config.centerFlipedEffect.transform.localEulerAngles.z, 1f);
    }

    /// <summary>
    /// The angle is half the arctangent of x / z: for 1 and 1 that is 45 degrees, and half of it is
    /// 0.3927 radians. As only the quotient counts, (1, -1) gives the same as (-1, 1), and z = 0
    /// gives 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0.3926991f)]
    [InlineData(-1, 1, -0.3926991f)]
    [InlineData(1, -1, -0.3926991f)]
    [InlineData(1, 0, 0)]
    [InlineData(0, -2, 0)]
    public void Attackers_turn_by_the_angle_that_skills_were_made_for(float x, float z, float turned)
    {
        Rotation found = ParticleUtility.GetRotation(Vector3.zero, new Vector3(x, 0, z));
        // The half angle itself stands in y and w stays 1, so this is not a normalised rotation.
        // Code that reads it must not count on unit length.
        Assert.Equal((0f, 0f, 1f), (found.x, found.z, found.w));
        Assert.Equal(turned, found.y, 1e-5f);
    }
}
