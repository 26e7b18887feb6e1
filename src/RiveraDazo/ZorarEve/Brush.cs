namespace ZorarEve;

/// <summary>A stamp: one splat of an atlas, in one team's channel.</summary>
[Serializable]
public class Brush
{
    public Texture splatTexture;

    /// <summary>Columns and rows of the atlas.</summary>
    public int splatsX = 1, splatsY = 1;

    /// <summary>A cell of the atlas; -1 takes another one each time.</summary>
    public int splatIndex = -1;

    /// <summary>Metres.</summary>
    public float splatScale = 1;
    public float splatRandomScaleMin = 1, splatRandomScaleMax = 1;

    /// <summary>Degrees about the normal, and how many more or fewer by chance.</summary>
    public float splatRotation, splatRandomRotation = 180;

    /// <summary>0 to 3: the team's colour less 1.</summary>
    public int splatChannel;

    public void CopyBrush(Brush source)
    {
        (splatTexture, splatsX, splatsY, splatIndex) = (source.splatTexture, source.splatsX, source.splatsY, source.splatIndex);
        (splatScale, splatRandomScaleMin, splatRandomScaleMax) = (source.splatScale, source.splatRandomScaleMin, source.splatRandomScaleMax);
        (splatRotation, splatRandomRotation, splatChannel) = (source.splatRotation, source.splatRandomRotation, source.splatChannel);
    }

    public Vector4 getMask()
    {
        Vector4 mask = default;
        if (splatChannel is >= 0 and < 4) mask[splatChannel] = 1;
        return mask;
    }

    /// <summary>Size and place of the next cell, in shares of the atlas.</summary>
    public Vector4 getTile()
    {
        int cells = splatsX * splatsY;
        // Kept: an index beyond the atlas is 0 from then on.
        if (splatIndex >= cells) splatIndex = 0;
        int cell = splatIndex == -1 ? Chance.Range(0, cells) : splatIndex, row = cell / splatsX;
        return new Vector4(1f / splatsX, 1f / splatsY, (float)(cell - row * splatsX) / splatsX, (float)row / splatsY);
    }
}
