/*
 * Plays whole levels of the tower through the client, with a tapping hand whose timing is off by a
 * random part of a frame count, and checks that the goal is still reached. Each frame the callback
 * compares the newest block with the one below and returns either a place to tap or null.
 */
using Sample;

namespace Games.Tests;

/// <summary>The tower, built by a hand that is a little late.</summary>
public class SamplePlayTests : ClientTest
{
    /// <summary>Frames by which a tap comes too early or too late.</summary>
    const float Shake = 2.5f;

    [Theory]
    [MemberData(nameof(Levels), 8)]
    public void A_hand_that_taps_a_little_early_or_late_builds_the_tower(int level)
    {
        // Seeded by the level, so a failing level fails again with the same errors.
        var random = new Random(level);
        Transform block = null, below = null;
        float late = 0, before = 0;
        Play("sample", level, frame =>
        {
            // Children with a Body are left out, so the last two are the moving block and the one
            // it should land on.
            Transform[] blocks = [.. FindObject<TowerGame>().pile.Cast<Transform>().Where(c => c.name == "Block" && c.GetComponent<Body>() == null)];
            if (blocks[^1] != block)
            {
                (below, block) = (blocks[^2], blocks[^1]);
                // The error lies between -2.5 and 2.5 frames and holds for this block. Its first
                // frame only records the offset, since a step needs two.
                late = (random.NextSingle() * 2 - 1) * Shake;
                before = block.localPosition.x - below.localPosition.x;
                return null;
            }
            // The step per frame is off - before. With a step of 0.1 and late at 2, aim is zero at
            // off 0.2, two frames past the middle; a negative late taps before it.
            float off = block.localPosition.x - below.localPosition.x, aim = off - late * (off - before);
            // A block that hardly moved gives no step to aim by.
            bool isThere = Math.Abs(off - before) > 0.01f && Math.Abs(aim) <= Math.Abs(off - before);
            before = off;
            return isThere ? new Vector2(540, 600) : null;
        });
        Assert.True(SampleEnter.Instance.reached == SampleEnter.Instance.goal, SampleEnter.Instance.reached + " of " + SampleEnter.Instance.goal + " floors");
    }
}
