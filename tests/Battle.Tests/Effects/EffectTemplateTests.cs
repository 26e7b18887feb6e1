using System.IO;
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
        GameObjectPool.Initialize();
        new GameObject("Loader").AddComponent<AssetLoader>();
    }

    static string[] In(string folder) =>
        Directory.GetFiles(BaseLoader.GetStreamingAssetsPath() + "art/effects/prefabs/" + folder, "*.prefab").Select(f => Path.GetFileNameWithoutExtension(f)).ToArray();

    static GameObject Load(string path) => Bundle.Open(BaseLoader.GetStreamingAssetsPath() + path).Load<GameObject>(Path.GetFileNameWithoutExtension(path));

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
        BattleActorNode caster = Actor("bram", -3), target = Actor("kip", 4);
        foreach (string skill in In("skills"))
        {
            var driver = new ParticleSystemDriver(Load("art/effects/prefabs/skills/" + skill + ".prefab"));
            driver.Attach(caster, target, 0);
            driver.Play();
            int most = 0;
            bool arrived = false;
            for (int frame = 0; frame < 180; frame++)
            {
                host.Step();
                ParticleSystem[] seen = driver.instance.GetComponentsInChildren<ParticleSystem>().Where(p => p.particleCount > 0).ToArray();
                most = Math.Max(most, seen.Sum(p => p.particleCount));
                arrived |= seen.Any(p => (p.bounds.center - target.transform.position).magnitude < 2);
            }
            Assert.True(arrived && most is > 5 and < 400, skill + ": " + most + " particles, arrived: " + arrived);
            Assert.True(driver.playable == null || !driver.playable.isPlaying, skill + " goes on");
            driver.Destroy();
            host.Step();
        }
    }

    [Fact]
    public void An_ultimate_skill_is_loaded_once_however_often_it_is_asked_for()
    {
        while (!AssetLoader.IsReady) host.Step();
        new GameObject("Holder").AddComponent<BattleOutsideScene>();
        var manager = new GameObject("Screen").AddComponent<BattleOutsideSkillManager>();
        int shown = 0, before = AssetBundleManager.Count();
        void Ask() => manager.TryLoadSkill(Ultimate, _ => { shown++; manager.BegainPlay(); });
        Ask();
        manager.StopPlay();
        Ask();
        Ask();
        for (int i = 0; i < 600 && shown == 0; i++) host.Step();
        host.Step(60);
        Assert.Equal(1, shown);
        Assert.Single(FindObjects<OutSideEffectControl>());
        Assert.Equal("camera", BattleOutsideScene.instance.m_camera.name);
        host.Step(180);
        Assert.Empty(FindObjects<OutSideEffectControl>());
        manager.Clear();
        host.Step(120);
        Assert.Equal(before, AssetBundleManager.Count());
        errors.RemoveAll(e => e.StartsWith("Screen >>>>", StringComparison.Ordinal));
    }
}
