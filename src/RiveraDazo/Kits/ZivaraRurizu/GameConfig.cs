namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Where things stand when nobody says otherwise, and the numbers of the events between game and client.</summary>
public class GameConfig
{
    public enum ZivaraRurizuEnter_MsgCode
    {
        STAGE_NONE = 1,
        // The names are fixed, this misspelt one too.
        STAGE_OPEM,
        STAGE_RESET,
        STAGE_PAUSE,
        STAGE_RESUME,
        STAGE_FAIL,
        STAGE_CLOSE,
        GAME_SUCCESS,
        GAME_FAIL,
        GAME_CLOSE,
    }

    const float RopeZ = 2.11f;

    /// <summary>Places below the hanger's solver: the first row is for one rope, the next for two.</summary>
    public static readonly List<PosInfo> RopePosInfo = Rows(RopeZ, [0], [-0.2f, 0.2f], [-0.4f, 0, 0.4f], [-0.6f, -0.2f, 0.2f, 0.6f]);

    public static readonly List<PosInfo> PlugPlacePosInfo = Rows(0, [0], [-0.37f, 0.37f], [-0.74f, 0, 0.74f], [-1.11f, -0.37f, 0.37f, 1.11f], [-1.48f, -0.74f, 0, 0.74f, 1.48f]);

    static List<PosInfo> Rows(float z, params float[][] rows) => [.. rows.Select(row => new PosInfo([.. row.Select(x => new Vector3(x, 0, z))]))];
}
