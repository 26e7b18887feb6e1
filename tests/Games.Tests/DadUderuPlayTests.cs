/*
 * Plays the tile stack by taps on tiles and buttons, and reads the outcome from the map's cards,
 * the Lua module tile_stack and the state of the game. The map is looked up at each use, so bar
 * and left follow the level that is open, while a card kept in a variable belongs to the level it
 * came from. Open starts a level and lets frames pass, and Fill then brings the bar to seven tiles
 * with no three alike. From there the tests try Undo, Mix and the end of the game.
 */
using RiveraDazo.DadUderu;
using vusk;

namespace Games.Tests;

/// <summary>The tile stack with its scripts, played by touches.</summary>
public class DadUderuPlayTests : ClientTest
{
    static ZM_CardStrucureMap map => FindObject<ZM_CardStrucureMap>();
    /// <summary>
    /// In the order of cardAllList, which need not be the order in the bar.
    /// </summary>
    static List<ZM_CardStructure> bar => map.cardAllList.FindAll(card => card.isInSlot);
    static int left => map.cardAllList.Count(card => card.isEnabled);

    string cards => scripts.Run("local s = require('tile_stack') return s.reached .. '/' .. s.goal")[0].ToString();

    void Open(int level, int frames = 60)
    {
        Open("daduderu", level);
        host.Step(frames);
    }

    /// <summary>
    /// The tiles are seen by the map's own camera, so that one has to turn their place into a
    /// screen point.
    /// </summary>
    void Touch(ZM_CardStructure card) => Tap(map.transform.Find("Camera").GetComponent<Camera>().WorldToScreenPoint(card.mono.transform.position));
    /// <summary>
    /// A button's position serves as a screen point as it is.
    /// </summary>
    void Press(string button) => Tap(GameObject.Find(button).transform.position);

    [Fact]
    public void A_tile_can_be_taken_back_and_seven_without_three_alike_are_too_many()
    {
        Open(4);
        int all = left;
        ZM_CardStructure covered = map.cardAllList.Find(card => card.isCovered && card.coord.y == 2);
        Touch(covered);
        Assert.Equal(all, left);

        ZM_CardStructure top = map.cardAllList.Find(card => !card.isCovered);
        Vector3 home = top.mono.transform.position;
        Touch(top);
        Assert.Equal([top], bar);
        // Taking the top tile uncovers the one that refused the touch before.
        Assert.False(covered.isCovered);
        Press("Undo");
        host.Step(30);
        Assert.Equal((all, true), (left, Vector3.Distance(home, top.mono.transform.position) < 0.001f));

        string Kinds() => string.Join(' ', map.cardAllList.Select(card => card.eType));
        string before = Kinds();
        Press("Mix");
        Assert.NotEqual(before, Kinds());
        before = Kinds();
        // Mix works once in a level: the second press leaves the kinds as they are.
        Press("Mix");
        Assert.Equal(before, Kinds());

        Fill();
        Assert.Equal((7, GAME_STATE.PLAYING), (bar.Count, state));
        Touch(map.cardAllList.Find(card => card.isEnabled && !card.isCovered));
        Assert.Equal(7, bar.Count);
        // A full bar doesn't lose while a way out is left. Mix and one Undo are spent above, so
        // two more go here, each taking back one tile, before the last Fill ends the game.
        for (int rest = 2; rest > 0; rest--)
        {
            Press("Undo");
            Assert.Equal(6, bar.Count);
            Fill();
        }
        host.Step(150);
        // The seven tiles in the bar don't count as reached, hence 0 of 30.
        Assert.Equal((GAME_STATE.FINISH, "0/30"), (state, cards));
    }

    /// <summary>Takes tiles that don't fit together.</summary>
    void Fill()
    {
        // Passes over a kind that the bar holds twice, since a third would make them vanish. Such
        // a tile has to be free at each touch, for Find gives null otherwise and Touch needs a
        // card. The limit of 20 ends the loop when touches are refused.
        for (int touches = 0; touches < 20 && bar.Count < 7; touches++) Touch(map.cardAllList.Find(card => card.isEnabled && !card.isCovered && bar.Count(other => other.eType == card.eType) < 2));
    }

    /// <summary>Three alike begin to vanish a moment after the last touch.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(25)]
    public void What_is_taken_back_on_its_way_has_its_size_again(int frames)
    {
        Open(1);
        var hand = new TileHand(new Random(1), slips: 0);
        ZM_CardStructure third;
        // Touches tiles until one is no longer in the bar right after its touch: that is the third
        // alike, which completes its kind.
        do
        {
            host.Step(30);
            Touch(third = hand.Choose(map));
        } while (third.isInSlot);
        host.Step(frames);
        Press("Undo");
        host.Step(40);
        float Size(ZM_CardStructure card) => card.mono.transform.localScale.x;
        // The board scales its tiles, so its own scale is divided out: on a board of scale 1.4, a
        // tile shown at 0.7 has a local scale of 0.5.
        float small = 0.7f / map.transform.Find("Board").localScale.x;
        Assert.All(bar, card => Assert.Equal(small, Size(card), 0.001f));
        Assert.Equal(1, Size(third), 0.001f);
        Assert.InRange(third.mono.transform.Find("Face").GetComponent<SortingGroup>().sortingOrder, 0, 5000);
    }

    /// <summary>All that refuses a touch shakes, and a tile that comes free hops, also while it still moves.</summary>
    [Fact]
    public void Impatient_fingers_shift_nothing()
    {
        // Touches again after three frames, so that the next shake or hop can begin before the
        // last is over. If one took a shifted place for its start, the tile would come to rest
        // beside its own.
        void Often(Action touch)
        {
            for (int i = 0; i < 4; i++)
            {
                touch();
                host.Step(3);
            }
        }
        void AllAtRest() => Assert.All(map.cardAllList, card =>
        {
            Transform face = card.mono.transform.Find("Face");
            Assert.Equal((Vector3.zero, Vector3.one), (face.localPosition, face.localScale));
        });

        // Two frames instead of 60, so that the first touches come early.
        Open(4, frames: 2);
        Vector3 button = GameObject.Find("Mix").transform.position;
        ZM_CardStructure covered = map.cardAllList.Find(card => card.isCovered && card.coord.y == 2);
        Often(() => Touch(covered));
        host.Step(60);
        AllAtRest();

        Press("Mix");
        host.Step(5);
        // The tile is looked for anew at each touch, so a tile just taken is not touched again.
        Often(() => Touch(map.cardAllList.FindLast(card => card.isEnabled && !card.isCovered)));
        host.Step(60);
        AllAtRest();

        Fill();
        Often(() => Touch(map.cardAllList.Find(card => card.isEnabled)));
        Press("Undo");
        // Mix is already spent, so these presses are refused; the button must still end up where
        // it was.
        Often(() => Press("Mix"));
        host.Step(60);
        Assert.Equal(button, GameObject.Find("Mix").transform.position);
        // The places are 1.3 apart from -3.9 on. Undo has left six tiles, so the seventh place,
        // 3.9, is empty.
        Assert.Equal([-3.9f, -2.6f, -1.3f, 0, 1.3f, 2.6f], bar.Select(card => MathF.Round(card.mono.transform.position.x, 3)).Order());
    }

    [Fact]
    public void A_shuffle_makes_room_in_a_full_bar()
    {
        Open(8);
        Fill();
        Press("Mix");
        // Mix takes three of the seven tiles out of the bar. The second full bar below isn't lost
        // either, because no Undo has been used yet.
        Assert.Equal((4, GAME_STATE.PLAYING), (bar.Count, state));
        Fill();
        host.Step(150);
        Assert.Equal(GAME_STATE.PLAYING, state);
    }

    /// <summary>Now and then a deal is lost; the next try begins with a full pile.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(16)]
    public void Quick_fingers_clear_the_pile(int level)
    {
        Open(level);
        int all = left;
        // One hand serves all tries: each Open seeds the game alike, but the hand's random numbers
        // run on, so the next try can go otherwise.
        var hand = new TileHand(new Random(2), slips: 0.03);
        for (int tries = 1; ; tries++)
        {
            bool isMixed = false;
            for (int touches = 0; touches < 2 * all && left > 0 && state == GAME_STATE.PLAYING; touches++)
            {
                if (bar.Count == 7) Press("Undo");
                Touch(hand.Choose(map));
                // Mix is kept until six tiles crowd the bar, and is pressed once a try.
                if (bar.Count < 6 || isMixed) continue;
                Press("Mix");
                isMixed = true;
            }
            host.Step(200);
            // Won and lost both end in FINISH; only an empty pile tells that it is won.
            Assert.Equal(GAME_STATE.FINISH, state);
            if (left == 0) break;
            Assert.True(tries < 8, "lost eight times");
            Leave();
            host.Step(2);
            Open(level);
            Assert.Equal((all, 0), (left, bar.Count));
        }
        Assert.Equal((all + "/" + all, 0), (cards, bar.Count));
    }
}
