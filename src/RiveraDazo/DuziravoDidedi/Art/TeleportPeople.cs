/*
 * Builds one mesh for each hero, guard and boss in each look, from balls, limbs and simple shapes
 * tied to the bones of the kit's figure. Make picks the list of dresses that suits the look, Body
 * puts together the shared body in the dress's colours, and Hat adds what covers the head. The
 * front is towards positive z, where the eyes and toes are. Both lists use the same names, so a
 * person has the same file name in either game's folder.
 */
using Engine;

namespace Art;

/// <summary>What heroes, guards and bosses look like. All are one body in other clothes.</summary>
sealed class TeleportPeople : Generator
{
    /// <summary>
    /// A constant because it is the default of a parameter in Dress, which must be known at compile
    /// time. It also darkens the shoes in town.
    /// </summary>
    const string Ink = "#2a1c33";

    /// <param name="coat">Two colours make a run.</param>
    /// <param name="hat">What covers the head.</param>
    /// <param name="trim">Belt, band and hat.</param>
    sealed record Dress(string name, string coat, string trousers, string trim, string hat, string skin = "#ffb88a #ffd2a8", string hair = "#6b3a1e #9a5c34", string eyes = Ink);

    /// <summary>
    /// The name becomes the mesh's file name, and dusk has the same fifteen, so somebody added here
    /// belongs there too. The hat must be one of the words that Hat knows.
    /// </summary>
    static readonly Dress[] town =
    [
        new("hero0", "#1f86e0 #47c0ef", "#f4f6ff #ffffff", "#f14d4c #ff7a6a", "band", hair: "#e89a12 #ffd34d"),
        new("hero1", "#f07a1c #ffab5c", "#3a52b2 #5a7ae0", "#2bb673 #6fe08f", "band"),
        new("hero2", "#7c4fd6 #a98bff", "#f7eeda #ffffff", "#ffc21f #ffe45e", "band", hair: "#2b2438 #4a3f63"),
        new("hero3", "#12a594 #4fdcc6", "#5c3a26 #8a5c3e", "#ff5fa2 #ff9cc8", "band", hair: "#c4471c #f07a3c"),
        new("hero4", "#f2f4fa #ffffff", "#f2f4fa #ffffff", "#f14d4c #ff7a6a", "bubble", hair: "#e89a12 #ffd34d"),
        // Toy soldiers, each kind in a coat of its own.
        new("guard0", "#d4282e #ff5a50", "#f2f4fa #ffffff", "#2a2440 #4a4068", "busby"),
        new("guard1", "#1f7a3c #4fb85c", "#f2f4fa #ffffff", "#1c4a2a #2f7a44", "busby"),
        new("guard2", "#b8342a #e8604a", "#33406a #4a5c94", "#aab4cc #eef2ff", "helmet"),
        new("guard3", "#c98a10 #ffc63c", "#5a3a1c #7d5638", "#6b4a1e #9a7038", "helmet"),
        new("guard4", "#6a3a9c #9a68d0", "#2a2440 #4a4068", "#ffc21f #ffe45e", "cone"),
        new("guard5", "#e8e2d0 #ffffff", "#d4282e #ff5a50", "#d4282e #ff5a50", "cone"),
        new("boss0", "#a01830 #e0384a", "#f2f4fa #ffffff", "#f7a800 #ffe14a", "crown", hair: "#3a2a24 #5c4438"),
        new("boss1", "#20407a #3f6ec4", "#f2f4fa #ffffff", "#f7a800 #ffe14a", "busby"),
        new("boss2", "#3c2a6a #6a4cb0", "#2a2440 #4a4068", "#f7a800 #ffe14a", "cone"),
        new("boss3", "#1c6a44 #34a86c", "#5a3a1c #7d5638", "#f7a800 #ffe14a", "helmet"),
    ];

    /// <summary>Dark figures; eyes and scarves glow.</summary>
    static readonly Dress[] dusk =
    [
        new("hero0", "#1b2233 #2c3650", "#141a28 #202a40", "#ff3b2f #ff8a4a", "hood", "#1b2233 #2c3650", eyes: "#ffffff"),
        new("hero1", "#1d2a2c #2c4446", "#141a28 #202a40", "#19d8b4 #8affe4", "hood", "#1d2a2c #2c4446", eyes: "#ffffff"),
        new("hero2", "#2a2036 #443458", "#141a28 #202a40", "#ffb21f #ffe07a", "hood", "#2a2036 #443458", eyes: "#ffffff"),
        new("hero3", "#1b2a40 #2e4668", "#141a28 #202a40", "#ff4f9e #ffa0cc", "hood", "#1b2a40 #2e4668", eyes: "#ffffff"),
        new("hero4", "#2c2c30 #48484e", "#141a28 #202a40", "#7ad8ff #d0f4ff", "hood", "#2c2c30 #48484e", eyes: "#ffffff"),
        new("guard0", "#2a2438 #3e3654", "#1a1726 #2a2540", "#4a3f63 #6a5a8c", "straw", "#2a2438 #3e3654", eyes: "#ffd23c"),
        new("guard1", "#24303a #38485a", "#1a1f28 #2a3240", "#3c5060 #5a7488", "straw", "#24303a #38485a", eyes: "#ffd23c"),
        new("guard2", "#36242a #543a42", "#22181c #342630", "#6a4048 #8c5c66", "horns", "#36242a #543a42", eyes: "#ff8a3c"),
        new("guard3", "#30301f #4c4c34", "#22221a #343426", "#5c5c3c #7d7d56", "horns", "#30301f #4c4c34", eyes: "#ffd23c"),
        new("guard4", "#2c2440 #463a66", "#1a1726 #2a2540", "#5c4a8c #8068c0", "cone", "#2c2440 #463a66", eyes: "#c49aff"),
        new("guard5", "#243238 #3a5058", "#1a2226 #2a363c", "#4a6c78 #6c98a8", "cone", "#243238 #3a5058", eyes: "#8affe4"),
        new("boss0", "#3a1c24 #5c303c", "#22181c #342630", "#c8303c #ff6a5e", "horns", "#3a1c24 #5c303c", eyes: "#ff5a3c"),
        new("boss1", "#1c2c3c #304a64", "#1a2226 #2a363c", "#3c8cc8 #7ac8ff", "straw", "#1c2c3c #304a64", eyes: "#7ad8ff"),
        new("boss2", "#2e1c40 #4c3068", "#1a1726 #2a2540", "#9a4cd6 #d08aff", "cone", "#2e1c40 #4c3068", eyes: "#e07aff"),
        new("boss3", "#1c3428 #305844", "#1a2620 #2a3c34", "#2cb46c #7affb0", "horns", "#1c3428 #305844", eyes: "#7affa0"),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        // Fifteen dresses for each of two looks make thirty meshes. The look decides both the list
        // and, within Body, the eyes and shoes.
        foreach (TeleportLook look in TeleportLook.all)
            foreach (Dress dress in look.isDusk ? dusk : town) yield return look.File("people/" + dress.name + ".mesh", Body(dress, look.isDusk).Mesh());
    }

    /// <summary>
    /// The bones are made afresh for each figure, since shapes are then added to it. Proportions
    /// are a toy's: the head is 0.6 high and its top is at 1.72, so it takes about a third of the
    /// height.
    /// </summary>
    static Figure Body(Dress d, bool isDusk)
    {
        Figure f = KitFigure.Bones();
        f.Limb("hips chest", d.coat, [[0, 0.56, 0, 0.14], [0, 0.7, 0.01, 0.175], [0, 0.92, 0.01, 0.19], [0, 1.08, 0, 0.11]], count: 14);
        // The belt is 0.39 wide where the trunk, with a radius of 0.175, measures 0.35, so it
        // stands out by 0.02 all round.
        f.Shape(ShapeKind.Cylinder, "hips", [0, 0.69, 0.01], [0.39, 0.07, 0.39], d.trim, count: 14);
        // Left is negative x. Multiplying each x by s mirrors the limb, so both sides are changed
        // by one number.
        foreach (int s in new[] { -1, 1 })
        {
            string side = s < 0 ? "_left" : "_right";
            f.Limb("arm" + side + " forearm" + side, d.coat, [[0.2 * s, 1.02, 0, 0.085], [0.235 * s, 0.86, 0, 0.075], [0.235 * s, 0.7, 0, 0.07]]);
            f.Ball("forearm" + side, [0.235 * s, 0.65, 0], [0.17, 0.17, 0.17], d.skin, count: 10);
            f.Limb("leg" + side + " shin" + side, d.trousers, [[0.105 * s, 0.6, 0, 0.105], [0.11 * s, 0.34, 0, 0.09], [0.11 * s, 0.12, 0, 0.08]]);
            // Moved forward by 0.05 so that the toes stick out in front of the shin.
            f.Ball("shin" + side, [0.115 * s, 0.07, 0.05], [0.19, 0.15, 0.31], isDusk ? d.trousers : Ink + " #4a3f63", count: 10);
        }
        f.Ball("head", [0, 1.42, 0], [0.62, 0.6, 0.58], d.skin, count: 18);
        foreach (int s in new[] { -1, 1 })
        {
            // The white reaches z 0.295 and the pupil on it 0.315, so the pupil shows. At dusk
            // there is no white, and the eye is one wider ball.
            if (!isDusk) f.Ball("head", [0.115 * s, 1.43, 0.26], [0.13, 0.17, 0.07], "white", lined: false, count: 10);
            // The tilt changes sign with the side, so that the two dark eyes slant as mirror
            // images.
            f.Ball("head", [0.115 * s, 1.425, isDusk ? 0.27 : 0.29], isDusk ? [0.13, 0.1, 0.07] : [0.075, 0.11, 0.05], d.eyes, isDusk ? [0, 0, -14 * s] : null, lined: false, count: 8);
        }
        Hat(f, d);
        return f;
    }

    /// <summary>
    /// Works on a figure that already has its head, centred at 1.42 and 0.62 wide; the sizes here
    /// are chosen around that. A word without a case adds nothing and leaves the head bare.
    /// </summary>
    static void Hat(Figure f, Dress d)
    {
        switch (d.hat)
        {
            case "band":
                // Hair is set back by 0.05: its front ends at 0.25 while the head reaches 0.29, so
                // the face stays free.
                f.Ball("head", [0, 1.53, -0.05], [0.66, 0.46, 0.6], d.hair, count: 16);
                f.Shape(ShapeKind.Ring, "head", [0, 1.53, 0], [0.69, 0.12, 0.66], d.trim, [-8, 0, 0], count: 18, thick: 0.06);
                // Its ends fly behind him.
                f.Limb("head", d.trim, [[0.03, 1.56, -0.31, 0.05], [0.1, 1.5, -0.5, 0.06], [0.06, 1.56, -0.74, 0.02]], 0.4);
                // Lower and a little shorter than the first end, so that the two do not lie on
                // each other.
                f.Limb("head", d.trim, [[-0.03, 1.56, -0.31, 0.05], [-0.06, 1.42, -0.48, 0.06], [-0.02, 1.36, -0.7, 0.02]], 0.4);
                break;
            case "bubble":
                f.Ball("head", [0, 1.5, -0.07], [0.66, 0.5, 0.58], d.coat, count: 16);
                // Turned by 78 degrees, the ring stands almost upright and frames the face instead
                // of lying flat like a brim.
                f.Shape(ShapeKind.Ring, "head", [0, 1.42, 0.06], [0.74, 0.14, 0.74], d.trim, [78, 0, 0], count: 18, thick: 0.08);
                break;
            case "busby":
                f.Limb("head", d.trim, [[0, 1.52, -0.01, 0.31], [0, 1.7, -0.01, 0.32], [0, 1.98, -0.02, 0.25]], count: 14);
                // The fur's surface is at about 0.31 here, and the badge spans 0.26 to 0.34, so it
                // is sunk in but visible.
                f.Ball("head", [0, 1.74, 0.3], [0.14, 0.16, 0.08], "#f7a800 #ffe14a", count: 8);
                break;
            case "helmet":
                f.Ball("head", [0, 1.56, -0.02], [0.72, 0.5, 0.7], d.trim, count: 16);
                f.Shape(ShapeKind.Ring, "head", [0, 1.53, 0], [0.84, 0.07, 0.82], d.trim, count: 18, thick: 0.12);
                break;
            case "cone":
                f.Limb("head", d.trim, [[0, 1.56, 0, 0.34], [0, 1.72, 0, 0.24], [0, 2.02, -0.04, 0.07]], count: 14);
                // Sits over the tip of the cone, which ends at 2.02 with a radius of 0.07.
                f.Ball("head", [0, 2.1, -0.05], [0.17, 0.17, 0.17], "white", count: 8);
                break;
            case "crown":
                f.Ball("head", [0, 1.5, -0.06], [0.66, 0.46, 0.58], d.hair, count: 16);
                f.Shape(ShapeKind.Cylinder, "head", [0, 1.73, 0], [0.5, 0.14, 0.5], d.trim, count: 14);
                // Six points, 60 degrees apart, on a circle of 0.22 within the band's radius of
                // 0.25. They begin at 1.77 and the band ends at 1.8, so no gap shows between them.
                for (int i = 0; i < 6; i++)
                    f.Shape(ShapeKind.Cone, "head", [0.22 * Math.Sin(i * Math.PI / 3), 1.87, 0.22 * Math.Cos(i * Math.PI / 3)], [0.14, 0.2, 0.14], d.trim, count: 6);
                break;
            case "hood":
                f.Ball("head", [0, 1.47, -0.05], [0.7, 0.66, 0.62], d.coat, count: 16);
                f.Limb("head", d.coat, [[0, 1.66, -0.08, 0.2], [0, 1.84, -0.18, 0.1], [0, 1.9, -0.34, 0.02]]);
                f.Limb("head", d.trim, [[-0.3, 1.5, 0.13, 0.03], [0, 1.52, 0.3, 0.035], [0.3, 1.5, 0.13, 0.03]], lined: false, count: 6);
                // The scarf hangs on the chest and not on the head, so a turn of the head does not
                // swing its long ends.
                f.Shape(ShapeKind.Ring, "chest", [0, 1.1, 0.01], [0.5, 0.15, 0.46], d.trim, count: 14, thick: 0.14);
                f.Limb("chest", d.trim, [[0.04, 1.12, -0.2, 0.07], [0.12, 1.16, -0.46, 0.09], [0.04, 1.3, -0.8, 0.07], [0.1, 1.3, -1.05, 0.02]], 0.35);
                f.Limb("chest", d.trim, [[-0.04, 1.1, -0.2, 0.06], [-0.08, 1.0, -0.42, 0.08], [0, 1.02, -0.74, 0.02]], 0.35);
                break;
            case "straw":
                // The brim is at 1.54, just above the eyes, whose upper edge is at about 1.48.
                f.Shape(ShapeKind.Cone, "head", [0, 1.74, 0], [1.06, 0.4, 1.06], d.trim, count: 18);
                break;
            case "horns":
                f.Ball("head", [0, 1.54, -0.03], [0.7, 0.5, 0.66], d.trim, count: 16);
                foreach (int s in new[] { -1, 1 }) f.Limb("head", d.trim, [[0.26 * s, 1.66, 0.04, 0.09], [0.42 * s, 1.82, 0.06, 0.06], [0.42 * s, 2.02, 0.06, 0.012]]);
                break;
        }
    }
}
