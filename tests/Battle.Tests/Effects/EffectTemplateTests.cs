/*
 * Runs the effects that ship with the client against real hero models. One test plays each skill
 * prefab from a caster to a target and measures its particles; the other asks several times for
 * one ultimate scene and checks that it is loaded, shown and released just once. Both read bundles
 * from the install folder that the constructor sets up.
 */
using System.Diagnostics;
using System.IO;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Battle;
using Packer;

namespace Battle.Tests;

/// <summary>The effects that come with the client.</summary>
public sealed class EffectTemplateTests : EngineTest
{
    const string Ultimate = "art/effects/prefabs/ultimates/ilva.prefab";

    public EffectTemplateTests() : base(new HostOptions { installFolder = ProjectContent.InstallFolder })
    {
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        GameObjectPool.Initialize();
        new GameObject("Loader").AddComponent<AssetLoader>();
    }

    /// <summary>
    /// Gives bare names without folder or extension, so a prefab added to the folder is tested
    /// without a change here.
    /// </summary>
    static string[] In(string folder) =>
        Directory.GetFiles(BaseLoader.GetStreamingAssetsPath() + "art/effects/prefabs/" + folder, "*.prefab").Select(f => Path.GetFileNameWithoutExtension(f)).ToArray();

    /// <summary>
    /// The object inside a bundle is looked up by the file name without its extension, so the two
    /// have to agree.
    /// </summary>
    static GameObject Load(string path) => Bundle.Open(BaseLoader.GetStreamingAssetsPath() + path).Load<GameObject>(Path.GetFileNameWithoutExtension(path));

    /// <summary>
    /// Puts the model under the node before the node is moved, so the model goes along to the given
    /// depth.
    /// </summary>
    static BattleActorNode Actor(string name, float z)
    {
        var node = new GameObject(name).AddComponent<BattleActorNode>();
        GameObject model = Copy(Load("art/heroes/" + name + ".prefab"));
        model.transform.SetParent(node.transform, false);
        node.card = model.GetComponent<Card>();
        node.card.config = model.GetComponent<CardConfig>();
        node.transform.position = new Vector3(0, 0, z);
        return node;
    }

    [Fact]
    public void Each_skill_is_seen_at_its_target_and_ends_by_itself()
    {
        // The two stand 7 apart, so particles within 2 of the target can't be mistaken for those
        // at the caster.
        BattleActorNode caster = Actor("bram", -3), target = Actor("kip", 4);
        foreach (string skill in In("skills"))
        {
            var driver = new ParticleSystemDriver(Load("art/effects/prefabs/skills/" + skill + ".prefab"));
            // An effect with neither kind of config is first attached to the target alone, and
            // then, like the others, to the pair.
            if (driver.config == null && driver.config_new == null) driver.Attach(target);
            driver.Attach(caster, target, 0);
            driver.Play();
            int most = 0;
            bool arrived = false;
            for (int frame = 0; frame < 180; frame++)
            {
                host.Step();
                ParticleSystem[] seen = driver.instance.GetComponentsInChildren<ParticleSystem>().Where(p => p.particleCount > 0).ToArray();
                most = Math.Max(most, seen.Sum(p => p.particleCount));
                // Once true it stays true: it is enough that in one of the 180 frames a system
                // with live particles had the centre of its bounds within 2 of the target.
                arrived |= seen.Any(p => (p.bounds.center - target.transform.position).magnitude < 2);
            }
            // The peak over all frames must be 6 to 399 particles: fewer would hardly be seen, and
            // more suggests an effect out of bounds.
            Assert.True(arrived && most is > 5 and < 400, skill + ": " + most + " particles, arrived: " + arrived);
            Assert.True(driver.playable == null || !driver.playable.isPlaying, skill + " goes on");
            driver.Destroy();
            // Lets the destruction take effect before the next skill, whose particles are counted
            // afresh.
            host.Step();
        }
    }

    /// <summary>
    /// The first request is stopped at once and two more follow before any frame passes. Together
    /// they may call back only once and leave one scene. After 180 further frames that scene must
    /// have removed itself.
    /// </summary>
    [Fact]
    public void An_ultimate_skill_is_loaded_once_however_often_it_is_asked_for()
    {
        Until(() => AssetLoader.IsReady);
        new GameObject("Holder").AddComponent<BattleOutsideScene>();
        var manager = new GameObject("Screen").AddComponent<BattleOutsideSkillManager>();
        int shown = 0;
        void Ask() => manager.TryLoadSkill(Ultimate, _ => { shown++; manager.BegainPlay(); });
        Ask();
        manager.StopPlay();
        Ask();
        Ask();
        Until(() => shown > 0);
        host.Step(60);
        Assert.Equal(1, shown);
        Assert.Single(FindObjects<OutSideEffectControl>());
        Assert.Equal("camera", BattleOutsideScene.instance.m_camera.name);
        host.Step(180);
        Assert.Empty(FindObjects<OutSideEffectControl>());
        manager.Clear();
        // Neither was a reference kept nor one given back that belongs to others.
        AssetBundleManager.UnloadAllUnusedBundle(100);
        // True only for a bundle that is still in memory. A missing load state gives null, which
        // passes too.
        Assert.NotEqual(true, AssetBundleManager.GetLoadState(Ultimate)?.IsMem());
        errors.RemoveAll(e => e.StartsWith("Screen >>>>", StringComparison.Ordinal));
    }
}
