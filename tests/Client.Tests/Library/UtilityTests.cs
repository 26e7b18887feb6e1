/*
 * Calls Utility the way scripts do, from Lua snippets, so arguments and results also cross the
 * bridge between Lua and .NET. Run puts the helpers of Names before each snippet; equal and fails
 * raise a Lua error on a mismatch, which is the only sign a check inside a snippet gives. What a
 * snippet cannot see, such as logged lines or the state of the application, is checked in C#
 * afterwards. Settings, phone classes and phone answers must be in place before the call that
 * reads them.
 */
using System.IO;
using Engine.Testing;
using Ostrel.Script;
using Ostrel.Sdk;

namespace Client.Tests.Library;

using Utility = Ostrel.Script.Utility;

/// <summary>The library as scripts call it.</summary>
public sealed class UtilityTests : EngineTest
{
    /// <summary>
    /// Level 2 makes the error point at the line that called equal and not at the helper. The blank
    /// last line leaves a line break at the end, so the snippet appended by Run starts on a line of
    /// its own.
    /// </summary>
    const string Names = """
        local Utility = Native.Ostrel.Script.Utility
        local function equal(wanted, got) if wanted ~= got then error('wanted ' .. tostring(wanted) .. ', not ' .. tostring(got), 2) end end
        local function fails(...) assert(not pcall(...), 'that should have failed') end

        """;

    /// <summary>
    /// xUnit builds a new instance for each test, so this setting is there before any snippet runs.
    /// </summary>
    public UtilityTests() => Settings.Use("script_pass_phrase", "twelve chars");

    static object[] Run(string script) => LuaEnvironment.LuaEnv.Run(Names + script);

    /// <summary>
    /// Some expected values explained: the hash of ab is 97 × 131 + 98 = 12805, while abc would
    /// reach 1677554 and comes back reduced to 7355. Version parts compare as numbers, so 1.10 is
    /// above 1.9 and 1.02 equals 1.2. LimitString counts UTF-8 bytes and cuts no character: 7 bytes
    /// hold two signs of 3 bytes. ChangeString with step 2 swaps the first and third characters
    /// with their mirror places, abcdef to fbdcea. In the bit array of -1 entry 31 is 0, though
    /// 2147483648 sets it.
    /// </summary>
    [Fact]
    public void Texts_and_numbers() => Run("""
        for text, hash in pairs { a = 97, ab = 12805, abc = 7355, [''] = 0 } do equal(hash, Utility.BKDRHash(text)) end
        equal('900150983cd24fb0d6963f7d28e17f72', Utility.Md5('abc'))
        equal('A9993E364706816ABA3E25717850C26C9CD0D89D', Utility.SHA1('abc'))

        local iv = '0123456789abcdef'
        equal(24, #Utility.Encryptor('', iv))
        equal('', Utility.Decryptor(Utility.Encryptor('', iv), iv))
        equal('剑 7', Utility.Decryptor(Utility.Encryptor('剑 7', iv), iv))
        fails(Utility.Encryptor, 'x', 'short')
        fails(Utility.Decryptor, 'no base64!', iv)

        for _, case in ipairs {
          { '1.10', '1.9', true }, { '2.0', '10.0', false }, { '1.0.1', '1.0', true }, { '1.0', '1.0.0', false }, { '1.02', '1.2', false },
          { '1..3', '1.2', true }, { '1.0', '1.0', false },
        } do equal(case[3], Utility.VersionIsHigher(case[1], case[2])) end
        fails(Utility.VersionIsHigher, '1.a', '1.b')

        equal('abcd', Utility.LimitString(4, 'abcdef'))
        equal('剑剑', Utility.LimitString(7, '剑剑剑'))
        equal('fbdcea', Utility.ChangeString('abcdef', 2))
        equal('fedcba', Utility.ChangeString('abcdef', 1))
        equal('c', Utility.GetCharInString('abc', 3))
        equal(nil, Utility.GetCharInString('abc', 4))
        equal('bcd', Utility.GetSubString('abcdef', 2, 3))
        equal(nil, Utility.GetSubString('abc', 2, 3))
        fails(Utility.GetSubString, 'abc', 0, 5)
        equal('剑', Utility.GetCharArray('a剑')[1])

        local five, minus = Utility.IntToBiteArray(5), Utility.IntToBiteArray(-1)
        for k = 0, 31 do
          equal((k == 0 or k == 2) and 1 or 0, five[k])
          equal(k < 31 and 1 or 0, minus[k])
        end
        equal(1, Utility.IntToBiteArray(2147483648)[31])

        local color = Utility.HexToColor('ff000080')
        assert(color.r == 1 and color.g == 0 and math.abs(color.a - 128 / 255) < 1e-6)
        fails(Utility.HexToColor, '#ff0000')

        Utility.SetSeed(1)
        for _, wanted in ipairs { 41, 18467, 6334, 26500, 19169 } do equal(wanted, Utility.GenerateNum()) end
        """);

    /// <summary>
    /// A record starts with 10 bytes, six letters and the length with its low byte first: 44 + 1 ×
    /// 256 = 300. The packed stream follows, hence sub(11). DecompressBattle instead reads the four
    /// bytes before the given position with the high byte first, so \0\0\1\44 is 300 there and
    /// position 3 leaves too few bytes. DecompressBattle2 takes the bare stream without a length.
    /// </summary>
    [Fact]
    public void Stored_battles()
    {
        Run("""
            local record = Utility.CompressBattle(('x'):rep(300))
            equal('PELQOR\44\1\0\0', record:sub(1, 10))
            equal('PELQOR\0\0\0\0\17\0\0', Utility.CompressBattle(''))
            equal(('x'):rep(300), Utility.DecompressBattle2(record:sub(11)))
            equal(('x'):rep(300), Utility.DecompressBattle('\0\0\1\44' .. record:sub(11), 4))
            equal(0x12345678, Utility.ReadUint('\18\52\86\120', 0))
            fails(Utility.DecompressBattle, record, 3)
            """);
        // What a damaged or foreign record gives, and what is said about it.
        foreach ((string call, string result, string[] said) in new (string, string, string[])[]
        {
            ("DecompressBattle(record, 10)", "PELQOR", ["ulength=738263040 too long check"]),
            ("DecompressBattle('\\0\\0\\1\\45' .. stream, 4)", "xxxxxx", ["ulength=301,mate_k=300"]),
            ("DecompressBattle('\\0\\0\\1\\43' .. stream, 4)", "", ["damaged", "ulength=299,mate_k=0"]),
            ("DecompressBattle2(stream .. 'x')", "", ["damaged"]),
            ("DecompressBattle2(Utility.CompressBattle(('x'):rep(8388609)):sub(11))", "", ["damaged"]),
        })
        {
            // Six characters are enough to tell the outcomes apart. Read with the high byte first,
            // the record's own length bytes 44, 1, 0, 0 make 738263040, which is refused, and the
            // record's opening letters come back. A length of 301 still gives the text with a
            // complaint, 299 gives nothing. The last call packs one byte more than 8 × 1024 × 1024
            // and also gets nothing.
            Assert.Equal(result, Run("local record = Utility.CompressBattle(('x'):rep(300)) local stream = record:sub(11) return (Utility." + call + "):sub(1, 6)")[0]);
            foreach (string line in said) Expect(line);
        }
    }

    /// <summary>
    /// Answers in place of the Java class of this name; its public static methods are what scripts
    /// can call.
    /// </summary>
    [PhoneClass("com.korvath.sdk.KorvathPlatformSDK")]
    public static class Platform
    {
        public static string buy(string what, int count) => what + ": " + count;
    }

    [Fact]
    public void The_platform_is_called_by_name()
    {
        // Registered before the snippet, as the calls look their method up by name. A name without
        // a method, such as steal, has to fail.
        Phone.Register(typeof(Platform));
        Run("""
            equal('coins: 5', Utility.CallSDKFunc('buy', 'coins', 5))
            Utility.CallSDKFunc_void('buy', 'gems', 2)
            fails(Utility.CallSDKFunc, 'steal')
            """);
    }

    [Fact]
    public void The_phone_and_the_machine()
    {
        BasicPhone.Register();
        // Stored as text, yet the snippet gets the number 12 from both getters, where the fallback
        // is a number too.
        Settings.Use("channel", "12");
        // Swapping twice with the same step restores the text, so the setting holds the host name
        // in swapped form and the same call turns it back into localhost.
        Settings.Use("area_host", Utility.ChangeString("localhost", 2));
        // Two groups parted by a semicolon. The loopback addresses, to which localhost resolves,
        // stand in the second, and the snippet expects scope 1.
        Settings.Use("area_addresses", "192.0.2.1 192.0.2.2;127.0.0.1 ::1");
        // The getters with two results give a state first: 0 with the value found, 3 with the
        // fallback when the named field does not exist.
        Run("""
            Utility.CallVelderFunc('nothing like this')

            equal(12, Utility.GetAppIntProperty('channel', 3, '', 0))
            equal(12, Utility.GetAppProperty('channel', 3, '', 0))
            equal('none', Utility.GetAppProperty('other', 'none', '', 0))
            local state, value = Utility.GetApplicationIntProperty('channel', 3, 'metaData', 128)
            equal(0, state) equal(12, value)
            state, value = Utility.GetApplicationProperty('channel', 'x', 'noSuchField', 128)
            equal(3, state) equal('x', value)

            Utility.CopyTextToClipboard('code 7')
            equal('code 7', Utility.GetTextFromClipboard())
            equal(0, Utility.GetKeyboardHeight())
            equal(0, Utility.getSystemVersion())
            equal(1, Utility.GetAreaScope())
            equal('', Utility.GetHostAddresses('no host has this name'))
            fails(Utility.getIP, 'http://localhost/path')
            assert(not Utility.checkFacebookExist('com.facebook.katana'))
            """);
        // Both unknown names are only logged; the snippet went on after them.
        Expect("nothing like this");
        Expect("noSuchField");
        // The number after "API-" counts, not the version 10 before it.
        Assert.Equal(29, Utility.ApiLevel("Android OS 10 / API-29 (QP1A)"));

        // FR and an empty code both end in region 1, the same as CN.
        foreach ((string country, int region) in new[] { ("CN", 1), ("US", 2), ("HK", 3), ("FR", 1), ("", 1) })
        {
            string answers = Folders.persistent + "/answers.json";
            File.WriteAllText(answers, "{\"com.ostrel.GameActivity.getCountryZipCode\": {\"returns\": \"" + country + "\"}}");
            // The answers are loaded again in each round, since the file has just been rewritten
            // with another country.
            Phone.UseAnswers(answers);
            Assert.Equal(region, Utility.GetRegion());
        }

        bool told = false;
        Application.lowMemory += () => told = true;
        Run("Utility.CallLowMemory() Utility.QuitGame()");
        host.Step();
        Assert.True(told && Application.quitAsked);
    }
}
