/*
 * Holds the fixed vocabulary and tables that the race code shares. Level data and ride kinds are
 * turned into prefab paths through the dictionaries, and WorldManager fetches rides from its pool
 * by these paths. The two match tables drive the rivals: AIControl asks them what suits a road or
 * a block and takes the first ride that is on offer, so the order inside each list is a ranking.
 * FindGround is the common way to ask what lies below a point, and it relies on the layer numbers
 * set up here.
 */
namespace TransRun;

/// <summary>Kinds of roads, blocks, rides and racers, which ride suits what, and where the templates are.</summary>
public static class GameDefine
{
    /// <summary>
    /// A race begins in Ready, the player's first press outside the interface moves it to Battle,
    /// and a finish or giving up moves it to Over. Starting the level anew leads back to Ready.
    /// </summary>
    public enum EGameState { Ready, Battle, Over }

    /// <summary>(A "Cliif" is a cliff, a "PoolSteep" the shore of a pool; the names are fixed.)</summary>
    public enum ERoadType { Normal, Cliif, End, SinglePlank, Container, RockClimb, Elevator, ElevatorTop, Pool, PoolSteep, Slope }

    /// <summary>
    /// Each value needs an entry in BLOCK_MATCH_DICT, which AIControl reads without checking for a
    /// missing key.
    /// </summary>
    public enum EBlockType { Rock, WoodBox }
    /// <summary>
    /// The numeric order matters. Player is 0 and so comes first in WorldManager's sorted lists,
    /// which decides a tie in his favour; the value also picks the starting place, and the value
    /// less one picks a rival's entry in the level's AiInfo.
    /// </summary>
    public enum EControlType { Player, AI_1, AI_2, AI_3 }

    /// <summary>Rides. A "Zuandiji" is a drill, a "Wing" a glider.</summary>
    public enum EPlayerType { None, Run, Plane, Boat, Wing, Zuandiji, Car, Bike, Max }

    /// <summary>How fast a rival thinks.</summary>
    public enum EAIType { None, Bad, Normal, Good }

    /// <summary>
    /// Both are constants, so the keys built from them are constants too. Art +
    /// "fx/fx_success.prefab", for example, becomes
    /// "riveradazo/transrun/art/prefab/fx/fx_success.prefab".
    /// </summary>
    const string Folder = "riveradazo/transrun/", Art = Folder + "art/prefab/";

    /// <summary>
    /// The start and end pieces have keys here but no number in ROAD_DICT, so a level cannot name
    /// them through that table.
    /// </summary>
    public const string
        PREFAB_GAME = Folder + "prefab/game.prefab",
        PREFAB_KEY_ROAD_START = Art + "road/road_start.prefab",
        PREFAB_KEY_ROAD_END = Art + "road/road_end.prefab",
        PREFAB_KEY_ROAD_NORMAL0 = Art + "road/road_normal0.prefab",
        PREFAB_KEY_ROAD_NORMAL1 = Art + "road/road_normal1.prefab",
        PREFAB_KEY_ROAD_NORMAL2 = Art + "road/road_normal2.prefab",
        PREFAB_KEY_ROAD_NORMAL3 = Art + "road/road_normal3.prefab",
        PREFAB_KEY_ROAD_ELEVATOR = Art + "road/road_elevator.prefab",
        PREFAB_KEY_ROAD_CLIIF = Art + "road/road_cliif.prefab",
        PREFAB_KEY_ROAD_CONTAINER = Art + "road/road_container.prefab",
        PREFAB_KEY_ROAD_ROCKCLIMB = Art + "road/road_rockclimb.prefab",
        PREFAB_KEY_ROAD_SINGLEPLANK = Art + "road/road_singleplank.prefab",
        PREFAB_KEY_ROAD_POOL = Art + "road/road_pool.prefab",
        PREFAB_KEY_ROAD_SLOPE = Art + "road/road_slope.prefab",
        PREFAB_KEY_BLOCK_ROCKS = Art + "road/block_rocks.prefab",
        PREFAB_KEY_BLOCK_WOODBOXES = Art + "road/block_woodboxes.prefab",
        PREFAB_KEY_MODE_RUN = Art + "mode/mode_run.prefab",
        PREFAB_KEY_MODE_PLANE = Art + "mode/mode_plane.prefab",
        PREFAB_KEY_MODE_BOAT = Art + "mode/mode_boat.prefab",
        PREFAB_KEY_MODE_WING = Art + "mode/mode_wing.prefab",
        PREFAB_KEY_MODE_ZUANDIJI = Art + "mode/mode_zuandiji.prefab",
        PREFAB_KEY_MODE_CAR = Art + "mode/mode_car.prefab",
        PREFAB_KEY_MODE_BIKE = Art + "mode/mode_bike.prefab",
        PREFAB_KEY_FX_BOAT_IN_WATER = Art + "fx/fx_boatinwater.prefab",
        PREFAB_KEY_FX_BROKEN_ROCK = Art + "fx/fx_brokenrock.prefab",
        PREFAB_KEY_FX_BROKEN_WOOD_BOX = Art + "fx/fx_brokenwoodbox.prefab",
        PREFAB_KEY_FX_SUCCESS = Art + "fx/fx_success.prefab";

    /// <summary>By the number that levels write.</summary>
    public static readonly IReadOnlyDictionary<int, string> ROAD_DICT = new Dictionary<int, string>
    {
        [0] = PREFAB_KEY_ROAD_NORMAL0, [1] = PREFAB_KEY_ROAD_NORMAL1, [2] = PREFAB_KEY_ROAD_NORMAL2, [3] = PREFAB_KEY_ROAD_NORMAL3,
        [4] = PREFAB_KEY_ROAD_POOL, [5] = PREFAB_KEY_ROAD_CLIIF, [6] = PREFAB_KEY_ROAD_CONTAINER, [7] = PREFAB_KEY_ROAD_ROCKCLIMB,
        [8] = PREFAB_KEY_ROAD_SINGLEPLANK, [9] = PREFAB_KEY_ROAD_ELEVATOR, [10] = PREFAB_KEY_ROAD_SLOPE,
    };

    /// <summary>
    /// The numbers agree with the values of EBlockType, 0 for rocks and 1 for boxes, but no code
    /// ties them together; keep both in step.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, string> BLOCK_DICT = new Dictionary<int, string> { [0] = PREFAB_KEY_BLOCK_ROCKS, [1] = PREFAB_KEY_BLOCK_WOODBOXES };

    /// <summary>
    /// None and Max have no entry. WorldManager.CreatePlayer indexes this directly, so asking for
    /// either throws.
    /// </summary>
    public static readonly IReadOnlyDictionary<EPlayerType, string> PLAYER_DICT = new Dictionary<EPlayerType, string>
    {
        [EPlayerType.Run] = PREFAB_KEY_MODE_RUN, [EPlayerType.Plane] = PREFAB_KEY_MODE_PLANE, [EPlayerType.Boat] = PREFAB_KEY_MODE_BOAT,
        [EPlayerType.Wing] = PREFAB_KEY_MODE_WING, [EPlayerType.Zuandiji] = PREFAB_KEY_MODE_ZUANDIJI, [EPlayerType.Car] = PREFAB_KEY_MODE_CAR,
        [EPlayerType.Bike] = PREFAB_KEY_MODE_BIKE,
    };

    /// <summary>What suits a road, best first.</summary>
    public static readonly IReadOnlyDictionary<ERoadType, EPlayerType[]> PERFECT_MATCH_DICT = new Dictionary<ERoadType, EPlayerType[]>
    {
        [ERoadType.Normal] = [EPlayerType.Car, EPlayerType.Bike, EPlayerType.Zuandiji, EPlayerType.Plane, EPlayerType.Wing, EPlayerType.Run],
        [ERoadType.Cliif] = [EPlayerType.Plane],
        [ERoadType.SinglePlank] = [EPlayerType.Bike, EPlayerType.Run],
        [ERoadType.Container] = [EPlayerType.Plane],
        [ERoadType.RockClimb] = [EPlayerType.Run, EPlayerType.Plane],
        [ERoadType.Elevator] = [EPlayerType.Run],
        [ERoadType.Pool] = [EPlayerType.Boat, EPlayerType.Car, EPlayerType.Plane, EPlayerType.Bike, EPlayerType.Run],
        [ERoadType.Slope] = [EPlayerType.Wing, EPlayerType.Car, EPlayerType.Bike, EPlayerType.Plane, EPlayerType.Run],
    };

    /// <summary>
    /// Best first, as for roads. A block right ahead is asked about before any road, so these lists
    /// override the road's.
    /// </summary>
    public static readonly IReadOnlyDictionary<EBlockType, EPlayerType[]> BLOCK_MATCH_DICT = new Dictionary<EBlockType, EPlayerType[]>
    {
        [EBlockType.Rock] = [EPlayerType.Zuandiji, EPlayerType.Plane],
        [EBlockType.WoodBox] = [EPlayerType.Zuandiji, EPlayerType.Plane],
    };

    /// <summary>Of the volumes that say which road one is on.</summary>
    public static readonly int LAYER_ROAD_TRIGGER = LayerMask.NameToLayer("L12");

    /// <summary>Of the rides. No ray towards the ground sees them.</summary>
    public static readonly int LAYER_PLAYER_CONTROL = LayerMask.NameToLayer("L13");

    /// <summary>Finds what lies below a point: ground or water, but no ride.</summary>
    public static bool FindGround(Vector3 from, out RayHit hit) =>
        // The road's own volumes are no ground.
        Physics.Raycast(from, Vector3.down, out hit, layers: ~(1 << LAYER_PLAYER_CONTROL), triggers: false);
}
