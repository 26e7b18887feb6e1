/*
 * Checks the two sources of translated text: TinyLang, which asks the script table
 * Tiny_Data_Mid.Lang, and LanguageMgr, which parses a table of comma-separated columns. Both must
 * bring labels that already exist up to date when the texts arrive. Missing parts give an empty
 * text and a message instead of an exception.
 */
using Engine.Testing;
using TinyStaticData;
using vusk.Lang;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class TextTests : EngineTest
{
    [Fact]
    public void Texts_come_from_the_scripts_as_soon_as_they_are_read()
    {
        Assert.Equal("", TinyLang.Get(1));
        Expect("try call Init()  correctly first");
        TinyLang.ParserLangText("");
        // This message differs from the one for Get by a single space, so the two are not
        // interchangeable.
        Expect("try call Init() correctly first");

        using var scripts = new ScriptRuntime();
        MiniLuaManager.Instance.Create(scripts);
        TinyLang.Init();
        Expect("can not find tiny_data_mid");
        // Each Init from here on finds one more part in place and complains about the next one
        // missing.
        scripts.Run("Tiny_Data_Mid = {}");
        TinyLang.Init();
        Expect("can not find Lang table in tiny_data_mid");

        scripts.Run("Tiny_Data_Mid.Lang = {}");
        TinyLang.Init();
        Assert.Equal("", TinyLang.Get(1));
        Expect("can not find  GetLang() in lang table ");

        var label = new GameObject("Title", typeof(Label), typeof(TinyLocalizationText)).GetComponent<Label>();
        label.GetComponent<TinyLocalizationText>().id = 7;
        host.Step(2);
        Assert.Equal("", label.text);
        // The label is inactive when the texts arrive, and must receive its own even so.
        label.gameObject.SetActive(false);
        scripts.Run("local text  function Tiny_Data_Mid.Lang.ParserText(t) text = t end  function Tiny_Data_Mid.Lang.GetLang(a, id) return text .. id .. tostring(a) end");
        TinyLang.ParserLangText("word ");
        host.Step(2);
        // Put together by GetLang from the parsed text "word ", the id 7 and its first argument,
        // false.
        Assert.Equal("word 7false", label.text);

        using var next = new ScriptRuntime();
        next.Run("Tiny_Data_Mid = { Lang = { GetLang = function() return 'next' end } }");
        // The new runtime takes over before the old one is disposed of. Init must then fetch the
        // functions again, as those of the old runtime are dead.
        MiniLuaManager.Instance.Create(next);
        scripts.Dispose();
        TinyLang.Init();
        Assert.Equal("next", TinyLang.Get(7));
    }

    [Fact]
    public void A_table_of_languages_reaches_all_texts_that_are_left()
    {
        var languages = new LanguageMgr();
        languages.Init();
        Label Add(string key)
        {
            var holder = new GameObject(key, typeof(Label));
            // Inactive until the key is set, because the component looks its text up on waking.
            holder.SetActive(false);
            holder.AddComponent<LangText>().key = key;
            holder.SetActive(true);
            return holder.GetComponent<Label>();
        }

        Label gone = Add("go"), wrong = Add("missing"), first = Add("go");
        // German is the fourth column, so "go" gives "Los". The second "go" does not replace the
        // first, and neither the blank line nor the row of empty cells stops the rows around them.
        languages.Parsing("key,English,Klingon,German,\r\ngo,Go,x,Los,\r\n\r\ngo,twice,x,y,\r\nstop,Stop,x,Halt,\r\nlast,,,,", "German");
        Expect("missing");
        Assert.Equal("Los", first.text);
        Assert.Equal("Halt", Add("stop").text);

        DestroyNow(gone.gameObject);
        DestroyNow(wrong.gameObject);
        // This table has a header and no rows, yet the label turns to "Go": the rows of the first
        // table are kept and the language changes. The two destroyed labels must not disturb the
        // update.
        languages.Parsing("key,English,\r\n", "English");
        Assert.Equal("Go", first.text);
        Assert.Equal("", new LanguageMgr().Lang("go"));

        new GameObject("Bare", typeof(LangText));
        Expect("Bare");
    }
}
