/*
 * Holds the few drawn pieces of a skin and multiplies them into a lookup list.
 * GenerateAllDirection must run once before GetRandomByType, which searches only the generated
 * list; a second run would add every form again.
 */
namespace RiveraDazo.UlvikVadoDira;

/// <summary>How a worm looks.</summary>
public class WormSkinSo : DataAsset
{
    /// <summary>Else it is a cat.</summary>
    public bool isDog;
    public AnimatorPlan animController, mouthController;
    public Sprite face, win, lose, eat;
    public List<WormPartSkin> partPresetList = new();

    /// <summary>With all turned and exchanged forms.</summary>
    [NotStored] public List<WormPartSkin> partPresetList2 = new();

    public void GenerateAllDirection()
    {
        foreach (WormPartSkin piece in partPresetList)
            for (int turns = 0; turns < 4; turns++)
            {
                WormPartSkin turned = piece;
                (turned.eNear1, turned.eNear2, turned.angle) = (Turn(piece.eNear1, turns), Turn(piece.eNear2, turns), piece.angle + 90 * turns);
                partPresetList2.Add(turned);
                // The exchanged form keeps picture and angle. A straight piece with sides 1 and 3
                // thus serves 1 to 3 twice: unturned, and exchanged after two turns.
                if (piece.notMirror) continue;
                (turned.eNear1, turned.eNear2) = (turned.eNear2, turned.eNear1);
                partPresetList2.Add(turned);
            }
    }

    /// <summary>
    /// Sides run from 1 to 4 in a ring: side 3 after two turns is (3 - 1 + 2) % 4 + 1 = 1. None
    /// stays as it is.
    /// </summary>
    static ENear Turn(ENear side, int turns) => side <= ENear.None ? side : (ENear)(((int)side - 1 + turns) % 4 + 1);

    public WormPartSkin GetRandomByType(EWormPart eType, ENear eNear1, ENear eNear2)
    {
        List<WormPartSkin> fitting = partPresetList2.FindAll(p => p.eType == eType && p.eNear1 == eNear1 && p.eNear2 == eNear2);
        if (fitting.Count > 0) return fitting[Chance.Range(0, fitting.Count)];
        // Without a fitting piece the caller gets an empty skin, whose sprite is null.
        Log.Error(string.Format("{0} : {1} : {2}", eType, eNear1, eNear2));
        return default;
    }
}
