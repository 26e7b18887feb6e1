/*
 * Pins the results of static helpers for number texts, random picks, ciphers and JSON, and of a
 * component that relays pointer events. The tests share nothing but the engine setup of their base
 * class. Expected values are written out as literals, so a change in rounding, separators or
 * digest format shows up here. The cipher test has to store its key in Settings before it calls
 * AESEncrypt.
 */
using Engine.Testing;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.Kits.Vorrik.MonoFunc;

namespace Client.Tests.Kits;

public sealed class LibraryHelperTests : EngineTest
{
    /// <summary>
    /// The four texts belong to KMFormart0, 1, 2 and 2Vriant in that order. Digits are cut and not
    /// rounded: 1999 gives 1,9K and 1,99K. A space inside a text is shown as an underscore, because
    /// plain spaces separate the four.
    /// </summary>
    [Theory]
    [InlineData(12.5f, "12,5 12,5 12,5 12,5")]
    [InlineData(1000, "1000 1000 1000 1000")]
    [InlineData(1005, "1K 1K 1K 1_K")]
    [InlineData(1999, "1K 1,9K 1,99K 1,99_K")]
    [InlineData(1000000, "1000K 1000K 1000K 1000_K")]
    [InlineData(2560000, "2M 2,5M 2,56M 2,56_M")]
    [InlineData(-1500, "-1500 -1500 -1500 -1500")]
    public void Large_numbers_have_short_texts(float value, string texts) => Assert.Equal(texts,
        string.Join(' ', new[] { MathfHelper.KMFormart0(value), MathfHelper.KMFormart1(value), MathfHelper.KMFormart2(value), MathfHelper.KMFormart2Vriant(value) }.Select(t => t.Replace(' ', '_'))));

    [Fact]
    public void Weights_bias_what_is_drawn()
    {
        // NumFormat goes down to a multiple of its last argument: 1234.5 becomes 1200 and -50
        // becomes -100. A step of 0 gives 0, and Root keeps the sign of a negative number.
        Assert.Equal((1200, -100, 0, -3f), (MathfHelper.NumFormat(1234.5f, 1, 100), MathfHelper.NumFormat(-50, 1, 100), MathfHelper.NumFormat(5, 1, 0), MathfHelper.Root(-9, 2)));
        List<int> list = [1, 2, 3, 4, 5];
        // Asking for as many items as there are hands back the list itself, not a copy, and asking
        // for 0 gives null.
        Assert.Same(list, RandomHelper.GetRandomList(list, 5, x => x));
        Assert.Null(RandomHelper.GetRandomList(list, 0, x => x));
        Assert.Equal(2, RandomHelper.GetRandomList(list, 2, x => x).Distinct().Count());
        Assert.Equal(3, RandomHelper.WeightRandom([1, 2, 3], x => x == 3 ? 1 : 0));
        Assert.Equal(0, RandomHelper.WeightRandom([1, 2, 3], _ => 5, -5));
        int[] drawn = Enumerable.Range(0, 400).Select(_ => RandomHelper.WeightRandom([1, 3], x => x)).ToArray();
        // Weight 3 of 4 makes about 300 of 400 draws. The bounds lie more than five standard
        // deviations away, so chance hardly ever breaks them.
        Assert.InRange(drawn.Count(x => x == 3), 250, 350);
    }

    [Fact]
    public void Texts_come_back_from_their_ciphers_and_damage_is_empty()
    {
        Settings.Use("mini_game_aes_key", "sixteen letters!");
        string secret = EncryptHelper.AESEncrypt("süß 甜", "");
        Assert.Equal("süß 甜", EncryptHelper.AESDecrypt(secret));
        Assert.Equal("süß 甜", EncryptHelper.DESDecrypt(EncryptHelper.DESEncrypt("süß 甜", "8letters"), "8letters"));
        Assert.Equal(24, EncryptHelper.AESEncrypt("").Length);
        // Text that is not Base64, a cut-off cipher text and null must each end in an empty string
        // and not in an exception.
        foreach (string bad in new[] { "no base 64", secret[..10], null }) Assert.Equal("", EncryptHelper.AESDecrypt(bad));
        Assert.Equal("900150983CD24FB0D6963F7D28E17F72", EncryptHelper.MD5("abc"));
        // The 40 hex digits are 20 bytes, the well-known HMAC-SHA1 of this sentence, whatever the
        // method's name says.
        Assert.Equal("DE7C9B85B8B78AA6BC8A7A36F70A90701C9DB4D9", EncryptHelper.HMACMD5("The quick brown fox jumps over the lazy dog", "key"));
        // The doubled and the trailing separator leave empty pieces, which must not turn into
        // objects.
        Assert.Equal([1, 2], JsonHelper.FromJsonArr<PlayerNumber>("{\"n\":1}##{\"n\":2}#", '#').Select(p => p.n));
    }

    sealed class PlayerNumber { public int n; }

    [Fact]
    public void Relays_pass_events_on()
    {
        var relay = new GameObject("Area").AddComponent<VorqFunc_PointerClick>();
        var told = new List<string>();
        // The typed handler gets the event as its argument and runs while eventData does not hold
        // it, hence False.
        relay.onPointerDown = e => told.Add("typed " + (relay.eventData == e));
        relay.OnPointerDown(new PointerEvent());
        Assert.Null(relay.eventData);
        // A handler without an argument can reach the event through eventData alone, so the relay
        // fills that before this call.
        relay.onPointerDown2 = () => told.Add("plain " + relay.eventData.id);
        relay.OnPointerDown(new PointerEvent { id = 7 });
        relay.OnPointerUp(new PointerEvent { id = 8 });
        Assert.Equal(["typed False", "typed False", "plain 7"], told);
    }
}
