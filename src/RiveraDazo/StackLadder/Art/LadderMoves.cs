/*
 * Writes the rider's three clips and the animator that switches between them. The clips are made
 * from the skeleton in Bones, a standing pose and a few timed poses, all of which refer to bones
 * by name. The animator picks by two parameters, Blend for how he rides and Win for the cheer.
 */
namespace Art;

/// <summary>How the rider keeps his balance, and how he cheers. His thighs belong to the ladder.</summary>
sealed class LadderMoves : Generator
{
    /// <summary>
    /// Neither this pose nor a motion names leg_left or leg_right; one that did would interfere
    /// with the ladder's hold on the thighs.
    /// </summary>
    const string Standing = "hips+ 0 0 0; hips 0 0 0; chest 0 0 0; head 0 0 0; arm_left 0 0 -18; arm_right 0 0 18; forearm_left 0 0 0; forearm_right 0 0 0; shin_left 0 0 0; shin_right 0 0 0";

    /// <summary>
    /// Each motion ends in the pose in which it began, so it can repeat without a jump. The names
    /// become file names, which the animator's clip paths must match. In "ride" the arms tilt 4
    /// degrees to either side of 40, in "split" 10 to either side of 94.
    /// </summary>
    static readonly Motion[] all =
    [
        new("ride", true, (0, "chest 0 0 4; arm_left 0 0 -44; arm_right 0 0 36; head 0 0 -3"), (0.6, "chest 0 0 -4; arm_left 0 0 -36; arm_right 0 0 44; head 0 0 3"), (1.2, "chest 0 0 4; arm_left 0 0 -44; arm_right 0 0 36; head 0 0 -3")),
        new("split", true, (0, "chest 6 0 7; arm_left 0 0 -104; arm_right 0 0 84; head 24 0 -4"), (0.35, "chest 6 0 -7; arm_left 0 0 -84; arm_right 0 0 104; head 24 0 4"), (0.7, "chest 6 0 7; arm_left 0 0 -104; arm_right 0 0 84; head 24 0 -4")),
        new("cheer", true, (0, "hips+ 0 0 0; arm_left 0 0 -112; arm_right 0 0 112"), (0.25, "hips+ 0 0.4 0; arm_left 0 0 -152; arm_right 0 0 152; head -10 0 0"), (0.5, "hips+ 0 0 0; arm_left 0 0 -112; arm_right 0 0 112")),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, string text) in ClipText.Write(Bones(), Standing, all)) yield return File(name + ".anim", text);
        // The two limits for Blend lie apart so that he doesn't flicker between the states: at 0.4
        // he stays in whichever of ride and split he is in. The cheer leads back only to ride,
        // from where a high Blend takes him on to split.
        yield return File("rider.animator", $$"""
            parameters: {Blend: 0.0, Win: false}
            layers:
              - name: Base
                states:
                  - {name: ride, clip: {{LadderRoads.Folder}}moves/ride.anim, to: [{state: cheer, when: [Win], fade: 0.1}, {state: split, when: [Blend > 0.45], fade: 0.15}]}
                  - {name: split, clip: {{LadderRoads.Folder}}moves/split.anim, to: [{state: cheer, when: [Win], fade: 0.1}, {state: ride, when: [Blend < 0.35], fade: 0.15}]}
                  - {name: cheer, clip: {{LadderRoads.Folder}}moves/cheer.anim, to: [{state: ride, when: ["!Win"], fade: 0.1}]}

            """);
    }

    /// <summary>
    /// Parents are entered before their children, and the names must stay those used in the poses.
    /// </summary>
    static Figure Bones()
    {
        var figure = new Figure();
        figure.Bone("hips", "", 0, 0.62, 0);
        figure.Bone("chest", "hips", 0, 0.72, 0);
        figure.Bone("head", "chest", 0, 1.1, 0);
        foreach ((string side, int way) in new[] { ("_left", -1), ("_right", 1) })
        {
            figure.Bone("arm" + side, "chest", way * 0.23, 1.05, 0);
            figure.Bone("forearm" + side, "arm" + side, way * 0.23, 0.85, 0);
            figure.Bone("leg" + side, "hips", way * 0.11, 0.58, 0);
            figure.Bone("shin" + side, "leg" + side, way * 0.11, 0.33, 0);
        }
        return figure;
    }

    static GeneratedFile File(string name, string text) => new(LadderRoads.Folder + "moves/" + name, text);
}
