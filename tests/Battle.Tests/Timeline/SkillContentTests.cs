/*
 * Plays each skill of the preview with seven attackers, one after another, and checks that it
 * hits, ends in reasonable time and leaves the card, the clock and the scene as they were. What
 * goes wrong is gathered in a list, so a single run names all the faults.
 */
using Engine.Testing;
using Gallery;
using Ostrel.Base;
using Packer;

namespace Battle.Tests;

/// <summary>The skills that the content has, on the preview's stage.</summary>
public class SkillContentTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    [Fact]
    public void Every_skill_meets_its_target_and_leaves_all_as_it_was()
    {
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        var preview = Demo.Open<SkillPreview>();
        preview.byHand = true;
        Assert.True(host.RunReal(() => preview.helper != null));
        // Let the stage settle before its transforms are counted.
        host.Step(60);
        int before = FindObjects<Transform>().Length;
        var missed = new List<string>();
        for (int attacker = 0; attacker < 7; attacker++)
        {
            // Attackers 0 to 5 strike node 8, and attacker 6 strikes node 0.
            int foe = attacker < 6 ? 8 : 0;
            Transform card = preview.nodes[attacker].card.transform;
            TimelineDirector acts = preview.nodes[attacker].GetComponent<TimelineDirector>(), answers = preview.nodes[foe].GetComponent<TimelineDirector>();
            // The others only cost time.
            for (int i = 0; i < 12; i++) preview.nodes[i].card.gameObject.SetActive(i == attacker || i == foe);
            for (int skill = 0; skill < SkillPreview.skills.Length; skill++)
            {
                string name = card.name + " " + SkillPreview.skills[skill];
                preview.Show(attacker, skill, foe);
                bool hit = false;
                int frames = 0;
                for (; frames < 300 && acts.isPlaying; frames++)
                {
                    host.Step();
                    // A hit shows as the foe's own director starting to play. It may be short, so
                    // it is remembered across frames.
                    hit |= answers.isPlaying;
                }
                host.Step(20);
                // 300 is the limit of the loop, so reaching it counts as never ending, and under
                // 60 as too short.
                if (!hit || frames is < 60 or 300) missed.Add(name + " takes " + frames + " frames, and a hit: " + hit);
                if (card.localPosition != Vector3.zero || card.localRotation != Rotation.identity) missed.Add(name + " ends at " + card.localPosition + " " + card.localRotation);
                if (Clock.timeScale != 1) missed.Add(name + " leaves the time at " + Clock.timeScale);
            }
        }
        Assert.Empty(missed);
        // Fewer objects than before are fine, but more would mean that a skill left some behind.
        Assert.InRange(FindObjects<Transform>().Length, 1, before);
        // Messages known to come with this content are dropped, while others stay in the list.
        errors.RemoveAll(static e => e.StartsWith("--------->", StringComparison.Ordinal) || e.Contains("Tigger:") || e.Contains("BattleHudManager") || e.Contains("目标组为空"));
    }
}
