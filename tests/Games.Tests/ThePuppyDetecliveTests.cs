/*
 * Plays the dog game by tapping: in each round one DogCorrect has to be found among many DogWrong,
 * within a time that the slider shows and at the price of hearts. The properties look the scene up
 * anew at each use, since dogs come and go with the rounds, so a test that needs one dog later has
 * to keep it. Tests open a level, wait until it can be played, tap and then read the hearts and
 * the state. The last ones stop a level early or run its commands directly.
 */
using Ostrel.Script;
using ThePuppyDeteclive;
using vusk;
using Entry = ThePuppyDeteclive.ThePuppyDetecliveEnter;

namespace Games.Tests;

/// <summary>Same dog: the wanted one is found among many.</summary>
public class ThePuppyDetecliveTests : ClientTest
{
    static Camera view => CamerasManager.Instance.MianCamera();
    static TempUIManager screen => FindObjects<TempUIManager>()[0];
    static Slider time => screen.CounterSlider;

    void Open(int level) => Open("thepuppydeteclive", level);

    /// <summary>Lets time pass until dogs answer taps.</summary>
    void Wait(Func<bool> holds) => Until("what the test waits for", holds, 60 * 40);

    /// <summary>
    /// Null while no round has its dog out, so tests wait for it or check it before they tap.
    /// </summary>
    static DogCorrect wanted => FindObjects<DogCorrect>().FirstOrDefault();
    /// <summary>
    /// Only a dog within 7 units of the middle is taken, because one further out may lie beyond the
    /// screen and could not be tapped. First throws if there is none.
    /// </summary>
    static DogWrong other => FindObjects<DogWrong>().First(dog => MathF.Abs(dog.transform.position.x) < 7);
    static bool propsWork => screen.GoPropFreeze.GetComponent<Button>().interactable;

    void Touch(Vector2 point) => Tap(point, held: 3, after: 2);

    /// <summary>
    /// The shift is in world units and is added before the camera turns the point into a place on
    /// the screen.
    /// </summary>
    void Tap(Component dog, float x = 0, float y = 0) => Touch(view.WorldToScreenPoint(dog.transform.position + new Vector3(x, y, 0)));

    /// <summary>
    /// The props belong to the interface, so their place comes from its own camera and not from the
    /// one that shows the dogs.
    /// </summary>
    void Use(GameObject prop) => Touch(CamerasManager.Instance.UICameraObj.CamSelf.WorldToScreenPoint(prop.transform.position));

    /// <summary>Pulls the wide field until this dog is in sight.</summary>
    void BringNear(Component dog)
    {
        // A dog on the right is brought in by pulling to the left, and the other way round. After
        // four pulls of 400 pixels it gives up without a word, and the tap that follows would show
        // it.
        for (int pulls = 0; MathF.Abs(dog.transform.position.x) > 7 && pulls < 4; pulls++)
        {
            Vector2 from = new(540, 700), way = new(dog.transform.position.x > 0 ? -400 : 400, 0);
            Drag(from, from + way, after: 2);
        }
    }

    [Theory]
    [InlineData(1), InlineData(3), InlineData(4), InlineData(8), InlineData(15), InlineData(19)]
    public void Who_finds_the_right_dog_each_time_wins(int level)
    {
        Open(level);
        // The seed is the level, so a run that fails can be repeated exactly. The taps land up to
        // half a unit beside the dog's centre, as a real finger would.
        var random = new Random(level);
        float Shake() => random.NextSingle() - 0.5f;
        // At most 3600 frames are spent in steps of 20, not counting those of the taps. If the
        // level is still being played then, the check of the state below fails.
        for (int rest = 60 * 60; rest > 0 && state == GAME_STATE.PLAYING; rest -= 20)
        {
            host.Step(20);
            if (!wanted.Exists(out DogCorrect dog)) continue;
            BringNear(dog);
            Tap(dog, Shake(), Shake());
        }
        Assert.Equal(GAME_STATE.FINISH, state);
        Assert.Equal(GameCurrentState.HaveWon, GamePlayParams.GameCurrentState);
        // Full hearts show that neither the clock nor a wrong tap cost anything on the way.
        Assert.Equal(GamePlayParams.MAXHEART, GamePlayParams.Heart.Value);
        Assert.Equal(Entry.Instance.goal, Entry.Instance.reached);
    }

    [Fact]
    public void Time_and_wrong_dogs_cost_hearts()
    {
        Open(19);
        Wait(() => propsWork);
        float seconds = Clock.time;
        Wait(() => GamePlayParams.Heart.Value == 2);
        // With no tap at all, the first heart goes 12 seconds after the props begin to work.
        Assert.Equal(12, Clock.time - seconds, 0.1f);
        Assert.Equal(0, time.value);

        // No tap counts until the bar is full again, and the field says so.
        GameObject rest = FindObjects<GameCounter>()[0].Rest;
        Tap(other);
        Assert.Equal(2, GamePlayParams.Heart.Value);
        Assert.True(rest.activeSelf);
        host.Step(95);
        Assert.False(rest.activeSelf);
        Assert.InRange(time.value, 5.8f, 6);

        // The object is kept because other may choose a different dog next time. The same dog is
        // tapped twice: the first tap costs a heart and shows the X, the second costs nothing.
        DogWrong mistaken = other;
        GameObject dog = mistaken.gameObject;
        Tap(mistaken);
        Assert.Equal(1, GamePlayParams.Heart.Value);
        Assert.True(dog.transform.Find("X").gameObject.activeSelf);
        host.Step(100);
        Tap(dog.transform);
        Assert.Equal(1, GamePlayParams.Heart.Value);
        Tap(other);
        Assert.Equal(GAME_STATE.FINISH, state);
        Assert.Equal(GameCurrentState.HaveFailed, GamePlayParams.GameCurrentState);
    }

    [Fact]
    public void The_first_lesson_has_no_time_limit_also_after_a_mistake()
    {
        Open(1);
        Wait(() => wanted != null);
        host.Step(60);
        Tap(other);
        Assert.Equal(2, GamePlayParams.Heart.Value);
        // At 60 frames a second this is 50 seconds, far more than the 12 that cost a heart in
        // level 19. The one heart lost is that of the tap.
        host.Step(60 * 50);
        Assert.Equal((2, GAME_STATE.PLAYING), (GamePlayParams.Heart.Value, state));
    }

    [Fact]
    public void Each_prop_helps_once()
    {
        Open(6);
        Wait(() => propsWork);
        float before = time.value;
        host.Step(60);
        // This is how far the bar falls in 60 frames without help; under the freeze it may fall
        // only a third of that in the same time.
        float usual = before - time.value;
        Use(screen.GoPropFreeze);
        before = time.value;
        host.Step(60);
        Assert.Equal(usual / 3, before - time.value, 0.01f);
        // Lets the freeze run out, so that the next prop is measured alone.
        host.Step(130);

        int dogs = FindObjects<DogWrong>().Length;
        Use(screen.GoPropErase);
        // The time stands while the rubber rubs.
        before = time.value;
        host.Step(110);
        Assert.Equal(before, time.value);
        Assert.Equal(dogs - 1, FindObjects<DogWrong>().Length);
        host.Step(20);
        // The second use must change nothing, so the number of wrong dogs stays one below the
        // count taken before.
        Use(screen.GoPropErase);
        host.Step(130);
        Assert.Equal(dogs - 1, FindObjects<DogWrong>().Length);

        Use(screen.GoPropResetTimer);
        Tap(wanted);
        // The bar is still filling, and a tap on the right dog does not count until that is done.
        // After 175 frames the same tap does.
        Assert.Equal(0, Entry.Instance.reached);
        host.Step(175);
        Assert.InRange(time.value, 5.8f, 6);
        Tap(wanted);
        Assert.Equal(1, Entry.Instance.reached);
    }

    [Fact]
    public void A_dog_that_is_tapped_before_its_turn_can_still_be_found()
    {
        Open(8);
        Wait(() => wanted != null);
        host.Step(5);
        DogInfo Look(Component dog) => dog.GetComponent<DogInfoEffectManager>().DogInfo;
        // The pictures of the dogs to find carry the dog's look but no DogBase, which tells them
        // from the dogs in the field. Inactive ones are included, as the test needs all four
        // rounds at once.
        GameObject[] copies = FindObjects<DogInfoEffectManager>(inactiveToo: true).Where(dog => dog.GetComponent<DogBase>() == null).Select(dog => dog.gameObject).ToArray();
        Assert.Equal(4, copies.Length);
        // Looks for a dog in the field that is like one of the pictures but not like the dog
        // wanted now. It is wrong at this moment and right in a later round.
        GameObject next = FindObjects<DogWrong>().First(dog => Look(dog).IsLike(copies.Select(copy => Look(copy.transform)).First(look => !look.IsLike(Look(wanted))))).gameObject;
        BringNear(next.transform);
        Tap(next.transform);
        Assert.Equal(2, GamePlayParams.Heart.Value);
        // The picture shakes.
        host.Step(20);

        // Nothing here runs out of time.
        Assert.All(screen.GoPropFreeze.GetComponentsInChildren<Image>(), picture => Assert.InRange(picture.color.a, 0, 0.5f));
        var faces = new List<Sprite>();
        for (int found = 1; found <= 4; found++)
        {
            host.Step(5);
            BringNear(wanted);
            // The face is taken before the tap, since wanted may be another dog or none right
            // after it.
            faces.Add(wanted.GetComponent<DogInfoEffectManager>().face);
            Tap(wanted);
            Assert.Equal(found, Entry.Instance.reached);
            // The X from the early tap must be gone, or the dog would look used up when its turn
            // comes.
            if (found < 4) Assert.False(next.transform.Find("X").gameObject.activeSelf);
        }
        // The heads on the screen have to show the faces in the order in which the dogs were
        // found.
        Assert.Equal(faces, screen.DogHeadParent.GetComponentsInChildren<Image>(true).Select(head => head.sprite));
        // The win is near: no tap can spoil it.
        Tap(other);
        Assert.Equal(2, GamePlayParams.Heart.Value);
    }

    /// <summary>The second time the game remembers a loss.</summary>
    [Fact]
    public void A_level_can_be_given_up_before_its_dogs_have_come()
    {
        // Gives up after 20 and after 60 frames, while dogs are still on their way. Five seconds
        // later none may have turned up, and closing the game lets the next level open on its own.
        foreach ((int level, int frames) in new[] { (7, 20), (2, 60) })
        {
            Open(level);
            host.Step(frames);
            Entry.Instance.Fail();
            host.Step(60 * 5);
            Assert.Empty(FindObjects<DogBase>());
            MiniGames.Close(Entry.Instance);
            host.Step(5);
        }
    }

    /// <summary>What no level of the table asks for: rounds from a list of dogs, and a parade at the end.</summary>
    [Fact]
    public void A_level_may_end_with_a_parade()
    {
        Open(9);
        Wait(() => propsWork);
        GameObject field = DogPrefabManager.Instance.gameObject;
        // The field is switched off while the two components are added and filled in, so that they
        // start only when all their settings are there.
        field.SetActive(false);
        var rounds = field.AddComponent<DogPermutationManager>();
        var parade = field.AddComponent<ClearRoundEffect>();
        List<DogInfo> known = DogPrefabManager.Instance.DogPrefabsSort.Take(7).Select(dog => dog.DogInfo).ToList();
        rounds.DogPrefabs = DogPrefabManager.Instance.DogPrefabsSort.ToList();
        (rounds.DogFootsParent, rounds.DisplayPoint) = (field.transform.Find("FootAnime"), field.transform.Find("DisplayPoint"));
        (rounds.GridRule.ColumnNum, rounds.GridRule.RowNum) = (3, 2);
        parade.EffectPosYRange = new Vector2(-4, 2);
        field.SetActive(true);
        host.Step();
        // The level's own dogs are removed, so that the counts below are those of the rounds
        // started here.
        foreach (DogBase dog in FindObjects<DogBase>()) Destroy(dog.gameObject);

        // Seven are asked for, and six have a place.
        new GoNextRoundCommand().Execute(new EachRoundData { DogNumber = 7 }, known, 1.5f);
        host.Step(60 * 4);
        // Three columns and two rows give six places: one right dog and five wrong ones, although
        // seven were asked for. The erase command then takes one of the five.
        Assert.Single(FindObjects<DogCorrect>());
        Assert.Equal(5, FindObjects<DogWrong>().Length);
        new EraseCommand().Execute();
        host.Step();
        Assert.Equal(4, FindObjects<DogWrong>().Length);

        new GoNextRoundCommand().ExecuteClear(new ClearRoundInfo { HeartNum = 2, CorrectDogNumRequire = 3, DogInfo = known }, 1.5f);
        host.Step((int)(60 * 6.05f));
        // The six dogs of the parade stand one unit apart from -4 upwards, the lower end of the
        // range set above; its upper end, 2, stays free.
        Assert.Equal([-4, -3, -2, -1, 0, 1], FindObjects<DogWrong>().Select(dog => dog.transform.position.y).Order());
        host.Step(50);
        // The sixteenth.
        Assert.Single(FindObjects<DogCorrect>());
        Entry.Instance.Fail();
        host.Step(60 * 4);
        Assert.Empty(FindObjects<DogBase>());
    }
}
