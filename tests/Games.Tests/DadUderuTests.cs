/*
 * Checks the tile game by its numbers: piles are built from coordinates, a ZM_CardStrucureMap
 * works out covers, chains and priorities, and the tests compare what stands on the cards. Tile
 * puts one card on the map, Pile adds several and then ends the build with InitEndLua and
 * SetChainsLua, and Row lays a flat line from a string. Further tests feed text to the level
 * reader, try the helpers for scripts and cameras, and play the level files on disk with a
 * TileHand. The methods of one test share the map, so its cards and its stateStack carry over from
 * call to call.
 */
using System.IO;
using Engine.Testing;
using Packer;
using RiveraDazo.DadUderu;
using RiveraDazo.DadUderu.Script;
using RiveraDazo.DadUderu.Script.Runtime;
using RiveraDazo.DadUderu.UI;

namespace Games.Tests;

/// <summary>The rules of the tile stack: three of a kind go.</summary>
public class DadUderuTests : EngineTest
{
    readonly ZM_CardStrucureMap map = null;

    /// <summary>
    /// xUnit makes a new instance for each test, so each one works on a map of its own.
    /// </summary>
    public DadUderuTests() => map = new GameObject("map").AddComponent<ZM_CardStrucureMap>();

    /// <summary>
    /// The ZM_Config modifiers turn the grid place into a world position, while coord keeps the
    /// whole numbers. Position, coord and kind are set before InitAddLua hands the card to the map,
    /// and structure is read after it.
    /// </summary>
    ZM_CardStructure Tile(int x, int y, int z, int kind)
    {
        var tile = new GameObject("tile") { layer = 12 }.AddComponent<ZM_CardMono>();
        tile.gameObject.AddComponent<BoxCollider>().size = new Vector3(1.7f, 0.2f, 1.69f);
        tile.transform.position = new Vector3(x * ZM_Config.modifierX, y * ZM_Config.modifierY, z * ZM_Config.modifierZ);
        tile.cardData = new ZM_CardData { coord = new Vector3Int(x, y, z), eType = kind };
        map.InitAddLua(tile);
        return tile.structure;
    }

    /// <summary>Tiles that lie side by side: x, y, z and kind of each.</summary>
    ZM_CardStructure[] Pile(params (int x, int y, int z, int kind)[] tiles)
    {
        // The collection expression runs the lazy Select to its end here, so all tiles are on the
        // map before InitEndLua.
        ZM_CardStructure[] pile = [.. tiles.Select(tile => Tile(tile.x, tile.y, tile.z, tile.kind))];
        map.InitEndLua();
        map.SetChainsLua();
        return pile;
    }

    /// <summary>
    /// Letters become kinds counted from 'a', and a step of two in x keeps neighbours off each
    /// other: "aab" gives kinds 0, 0, 1 at x 0, 2, 4.
    /// </summary>
    ZM_CardStructure[] Row(string kinds) => Pile([.. kinds.Select((kind, i) => (i * 2, 0, 0, kind - 'a'))]);

    static void ToBar(IEnumerable<ZM_CardStructure> cards)
    {
        foreach (ZM_CardStructure card in cards) card.mono.SetInSlot();
    }

    [Fact]
    public void A_tile_is_covered_by_what_lies_half_on_it_until_that_is_taken()
    {
        // One at the bottom, two half on it, one on both of these.
        ZM_CardStructure[] pile = Pile((0, 0, 0, 1), (-1, 1, 0, 1), (1, 1, 0, 2), (0, 2, 0, 1));
        (ZM_CardStructure bottom, ZM_CardStructure left, ZM_CardStructure top) = (pile[0], pile[1], pile[3]);
        // One step in x and one layer up is half a tile, so the bottom has two parents. The top
        // tile is two layers up and is not a parent itself.
        Assert.Equal([left.mono, pile[2].mono], bottom.mono.parents);
        Assert.Equal([0, 1, 1, 2], pile.Select(card => card.layer));
        // The top one counts on both ways.
        Assert.Equal([4, 1, 1, 0], pile.Select(card => card.restUnlockCount));
        // The unlock count of the bottom is its 2 parents plus 1 tile above each, 4 in all. Of its
        // own kind 1 there are left and top, hence 2 here.
        Assert.Equal([2, 1, 0, 0], pile.Select(card => card.sameTypeAncestorsCount));
        Assert.Equal(top.mono.col, left.mono.RayCast());
        Assert.Empty(map.chainListLua);

        map.GenNewState(false);
        ToBar([top, left]);
        // Left is gone, but the right tile still lies there. Once SetOutSlot removes it, both
        // counts of the bottom fall to 0.
        Assert.True(bottom.isCovered);
        pile[2].mono.SetOutSlot();
        Assert.False(bottom.isCovered);
        Assert.Equal((0, 0), (bottom.restUnlockCount, bottom.sameTypeAncestorsCount));
        // One GenNewState is followed by two reverts, and after the second all four tiles must be
        // back on the board.
        map.RevertState(false);
        map.RevertState(false);
        Assert.All(pile, card => Assert.True(card.isEnabled && !card.isInSlot));
    }

    [Theory]
    [InlineData(5, 0, true)]      // the next column is far enough away
    [InlineData(2, 0, false)]
    [InlineData(0, -1, false)]    // the column stands on two tiles
    public void Columns_that_stand_alone_are_chains(int x, int y, bool isChain)
    {
        // A negative y picks the second layout, where x is not used: a column of two rests on two
        // tiles of layer -1. Otherwise x and y place a fourth tile beside a column of three.
        ZM_CardStructure[] column = y < 0 ? Pile((0, 0, 0, 0), (0, 1, 0, 0), (-1, -1, 0, 0), (1, -1, 0, 0)) : Pile((0, 0, 0, 0), (0, 1, 0, 0), (0, 2, 0, 0), (x, y, 0, 0));
        // A chain lists its tiles from the top down. The fourth tile alone makes none.
        Assert.Equal(isChain ? [column[2].mono, column[1].mono, column[0].mono] : [], map.chainListLua);
        Assert.Equal(isChain ? 0.1f : 0, column[0].mono.structureModifier);
    }

    /// <summary>
    /// While a kind can still be completed, its number is minus one more than its tiles in the bar:
    /// none gives -1, one gives -2, two give -3. Tiles in the bar get -999, and those that cannot
    /// make three get 999. In the last case 5 in the bar and 3 more would pass the 7 at which Play
    /// stops.
    /// </summary>
    [Theory]
    [InlineData("aaabbb", 0, "-1 -1 -1 -1 -1 -1")]
    [InlineData("aaab", 2, "-999 -999 -3 999")]
    [InlineData("aaab", 1, "-999 -2 -2 999")]
    [InlineData("abcdeffff", 5, "-999 -999 -999 -999 -999 999 999 999 999")]    // no room for three
    public void The_sooner_a_tile_helps_the_lower_its_number(string kinds, int inBar, string priorities)
    {
        ZM_CardStructure[] row = Row(kinds);
        ToBar(row[..inBar]);
        map.CacPriority();
        Assert.Equal(priorities, string.Join(' ', row.Select(card => card.priority)));
        // Tiles in the bar hold -999 and would win the minimum, so they are skipped.
        Assert.Equal(row.Skip(inBar).Min(card => card.priority), map.PriorityRandom().priority);
    }

    [Fact]
    public void Covered_partners_count_by_what_lies_in_their_way()
    {
        // Two open ones of a kind; the third lies under one of another kind.
        ZM_CardStructure[] pile = Pile((0, 0, 0, 0), (4, 0, 0, 0), (8, 0, 0, 0), (8, 1, 0, 1));
        map.CacPriority();
        // The open two share the number of the covered one, 3 in place of the -1 that three open
        // ones get with an empty bar. The cover has no partners and gets 999.
        Assert.Equal([3, 3, 3, 999], pile.Select(card => card.priority));
    }

    [Fact]
    public void A_deal_changes_the_kinds_on_the_board_alone()
    {
        Chance.Seed(3);
        var told = new List<string>();
        Log.received += (message, _, _) => told.Add(message);
        // Five layers of nine tiles, the odd layers shifted by one in x. Tile 13 gets x = 1 * 2 +
        // 1 = 3, y = 1, z = 2 and kind 4. Each run of three shares a kind, so the kinds come in
        // multiples of three.
        ZM_CardStructure[] pile = Pile([.. Enumerable.Range(0, 45).Select(i => (i % 3 * 2 + i / 9 % 2, i / 9, i / 3 % 3 * 2, i / 3 % 6))]);
        // The last three tiles are one group of kind 2. Two go to the bar and one is taken out,
        // which leaves 42 on the board in full groups.
        ToBar(pile[^2..]);
        pile[^3].mono.SetOutSlot();
        map.GenNewState(false);
        string Kinds() => string.Join(' ', pile.Select(card => card.eType));
        string before = Kinds();
        List<ZM_CardStructureState> states = map.stateStack.Peek();

        map.RandomMap(0);
        Assert.Contains("RandomMap:done", Assert.Single(told));
        Assert.NotEqual(before, Kinds());
        // The kind is held by the structure and by its mono, and a deal has to change both.
        Assert.Equal(pile.Select(card => card.eType), pile.Select(card => card.mono.eType));
        // Sorted, the kinds equal those of the snapshot: a deal moves kinds about and brings in no
        // new ones.
        Assert.Equal(states.Select(state => state.eType).Order(), pile.Select(card => card.eType).Order());
        Assert.Equal(states.Select(state => (state.isEnabled, state.isInSlot, state.priority)), pile.Select(card => (card.isEnabled, card.isInSlot, card.priority)));
        Assert.Equal(states[^3..].Select(state => state.eType), pile[^3..].Select(card => card.eType));
        // Single hands back the one element, so this also shows that the deal pushed no state of
        // its own.
        Assert.Same(states, Assert.Single(map.stateStack));
    }

    [Fact]
    public void Without_a_way_all_stays_as_it_was()
    {
        var told = new List<string>();
        Log.received += (message, _, _) => told.Add(message);
        // Ten kinds with one tile each can never make three alike, so no deal can be won.
        ZM_CardStructure[] row = Row("abcdefghij");
        map.RandomMap(0);
        Assert.StartsWith("RandomMap:failue 0 : ", Assert.Single(told));
        Assert.Equal(Enumerable.Range(0, 10), row.Select(card => card.eType));
        Assert.Empty(map.stateStack);
    }

    static ZM_LevelData Read(string text) => ZM_LevelCsvConvert.CsvToLevelLua(new TextAsset("level", System.Text.Encoding.UTF8.GetBytes(text)));

    /// <summary>
    /// Cards are told in list order, so the expected strings also fix the order in which the reader
    /// returns them.
    /// </summary>
    static string Told(ZM_LevelData level) =>
        string.Join(' ', level.cardDataList.Select(card => $"{card.coord.x},{card.coord.y},{card.coord.z}:{card.eType}")) + $" {level.isRndAllWhenLevelBegin} {level.hasLevel2} {level.bgName} {level.eCardSpriteTypeArr[9]} {level.eCardSpriteTypeArr[10]}";

    /// <summary>
    /// The header starts with the highest layer, the first and last x, and the first and last z.
    /// Each later part names its layer and has one line per z. In the third case "1," on layer 1 is
    /// x -1, z 4, kind 1, and cards come out by layer, then x, then z. A flag needs the exact
    /// spelling "True", and an empty eleventh name reads as None.
    /// </summary>
    [Theory]
    [InlineData("0,0,2,0,0,True,False,Sea@a,b,c,d,e,f,g,h,i,j,@0\n3,,5\r", "0,0,0:3 2,0,0:5 True False Sea j None")]
    [InlineData("0,0,2,0,0,true,True,Sea@a,b,c,d,e,f,g,h,i,j,k,l@0\n3,,5,\r", "0,0,0:3 2,0,0:5 False True Sea j k")]
    [InlineData("1,-1,0,4,5,,,Sea@a,b,c,d,e,f,g,h,i,j,k,l@1\n1,\n,2@0\n,3\n4,", "-1,0,5:4 0,0,4:3 -1,1,4:1 0,1,5:2 False False Sea j k")]
    [InlineData("0,0,0,0,0,,,Sea@a,b,c,d,e,f,g,h,i,j,k,l@1\n1", null)]        // no such layer
    [InlineData("0,0,0,0,0,,,Sea@a,b,c,d,e,f,g,h,i,j,k,l@0\nx", null)]
    [InlineData("0,0,0,0,1,,,Sea@a,b,c,d,e,f,g,h,i,j,k,l@0\n1", null)]        // a row is missing
    [InlineData("0,0,0,0,0,,,Sea@a,b,c@0\n1", null)]
    public void Level_files_are_read_by_layer_row_and_cell(string text, string expected)
    {
        if (expected is null) Assert.ThrowsAny<Exception>(() => Read(text));
        else Assert.Equal(expected, Told(Read(text)));
    }

    [Fact]
    public void Scripts_hear_of_frames_clicks_and_contacts_from_the_one_helper_of_an_object()
    {
        var target = new GameObject("target");
        var told = new List<object>();
        var frames = MonoUpdateHelper.AddOrGetHelper(target);
        var clicks = ZM_IEventSystemHandler.AddOrGetPhysicsContainer(target);
        var contacts = LuaPhysicsContainer.AddOrGetPhysicsContainer(target);
        // A frame and a click before any handler is set must pass without an error.
        host.Step();
        clicks.OnPointerClick(null);
        Assert.Same(frames, MonoUpdateHelper.AddOrGetHelper(target));
        Assert.Same(clicks, ZM_IEventSystemHandler.AddOrGetPhysicsContainer(target));
        Assert.Same(contacts, LuaPhysicsContainer.AddOrGetPhysicsContainer(target));

        var click = new PointerEvent();
        var other = target.AddComponent<SphereCollider>();
        frames.SetLuaUpdate(told.Add);
        clicks.SetupPointerClick(told.Add);
        contacts.SetLuaTriggerEnter(told.Add);
        host.Step();
        clicks.OnPointerClick(click);
        contacts.OnTriggerEnter(other);
        Assert.Equal([frames, click, other], told);
    }

    [Fact]
    public void Places_are_read_and_written_in_plain_numbers()
    {
        Transform parent = new GameObject("parent").transform, t = new GameObject("child") { tag = "Player" }.transform;
        parent.position = new Vector3(10, 0, 0);
        t.SetParent(parent);
        // Under a parent at x 10 this is world (11, 2, 3), and y then becomes 5. After the turn of
        // 90 degrees its own forward is world x, so the move of 2 times 3 ends at x 17, or 7 in
        // local terms.
        ZM_TransformLua.SetLocalPositionXyz(t, 1, 2, 3);
        ZM_TransformLua.SetPositionY(t, 5);
        ZM_TransformLua.SetLocalRotationEulerXyz(t, 0, 90, 0);
        ZM_TransformLua.TranslateXyz(t, 0, 0, 2, 3);
        (float x, float y, float z) = ZM_TransformLua.GetPositionXyz(t);
        Assert.Equal(0, Vector3.Distance(new Vector3(17, 5, 3), new Vector3(x, y, z)), 0.001f);
        Assert.Equal(7, ZM_TransformLua.GetLocalPositionX(t), 0.001f);
        Assert.Equal((true, true, false), (ZM_Compare.CompareTag(t, "Player"), ZM_Compare.CompareName(t.gameObject, "child"), ZM_Compare.CompareName(t, "Child")));
    }

    /// <summary>
    /// The numbers go by height / 1920. At 2340 that is 1.219, and baseOrtho 7 becomes 8.53. At
    /// 1920 and 1440 the camera's own size 4 is scaled instead, to 4 and 3, and the ground keeps
    /// its scale.
    /// </summary>
    [Theory]
    [InlineData(1920, 7, 4, 1)]
    [InlineData(2340, 7, 8.53f, 1.219f)]
    [InlineData(1440, 2, 3, 1)]
    public void Taller_pictures_show_the_same_width(int height, float baseOrtho, float size, float scale)
    {
        Screen.SetResolution(1080, height);
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.orthographicSize = 4;
        var view = camera.gameObject.AddComponent<ZM_UIAspectRatio_Camera>();
        (view.cam, view.baseOrtho) = (camera, baseOrtho);
        var ground = camera.gameObject.AddComponent<ZM_UIAspectRatio_Background>();
        (ground.cam, ground.background) = (camera, new GameObject("ground"));
        host.Step();
        Assert.Equal(size, camera.orthographicSize, 0.01f);
        Assert.Equal(scale, ground.background.transform.localScale.y, 0.001f);
    }

    /// <summary>Levels are dealt anew each time, and who can't look below loses some deals.</summary>
    [Fact]
    public void Each_level_can_be_won_by_a_hand_that_slips()
    {
        Chance.Seed(1);
        int level = 1;
        for (; File.Exists(LevelFile(level)); level++)
        {
            map.Clear();
            ZM_LevelData data = Read(File.ReadAllText(LevelFile(level)));
            List<GameObject> tiles = data.cardDataList.ConvertAll(card => Tile(card.coord.x, card.coord.y, card.coord.z, card.eType).mono.gameObject);
            map.InitEndLua();
            // Any stops at the first seed that wins, so later seeds are played only after a loss.
            Assert.True(Enumerable.Range(0, 8).Any(seed => Play(seed, data.isRndAllWhenLevelBegin)), "Level " + level + " was lost eight times");
            tiles.ForEach(DestroyNow);
        }
        // The loop ends at the first missing number. Without this check, an empty folder would
        // pass as a success.
        Assert.Equal(21, level);
    }

    static string LevelFile(int level) => Path.Combine(ProjectContent.InstallFolder, "generated/riveradazo/daduderu/level" + level + ".txt");

    bool Play(int seed, bool isDealt)
    {
        map.GenNewState(false);
        if (isDealt) map.RandomMap(0);
        var hand = new TileHand(new Random(seed), slips: 0.04);
        int mixes = isDealt ? 1 : 0;
        for (ZM_CardStructure next; (next = hand.Choose(map)) is not null && map.cardAllList.Count(card => card.isInSlot) < 7;)
        {
            TileHand.Take(map, next);
            // The count of mixes goes down only when six tiles are in the bar, so a dealt level
            // gets one more deal at its first tight spot and others get none.
            if (map.cardAllList.Count(card => card.isInSlot) == 6 && mixes-- > 0) map.RandomMap(0);
        }
        // This is read before the revert, which brings the tiles back for the next seed.
        bool won = !map.cardAllList.Exists(card => card.isEnabled);
        map.RevertState(false);
        return won;
    }
}
