/*
 * Checks the texts that are available before scripts run, and the components that show them. They
 * come from a tab-separated table with one column for each language. A language stored in the
 * preferences goes before that of the system, and English fills the gaps. Preferences outlive a
 * manager, so a test sets or deletes them before it creates the next one.
 */
using System.IO;

namespace Client.Tests.Library;

/// <summary>Texts of the start, before any script runs.</summary>
public sealed class PackLangTests : ClientTest
{
    /// <summary>
    /// Holds the odd cases: a written \n that becomes a line break, a row without the last column,
    /// one with a column too many, and a key that occurs twice.
    /// </summary>
    const string Table = "key\ten\tfa\r\ndescription\t\t\r\nhello\tHello\\nyou\t你好\r\nbye\tBye\r\nodd\t\t奇\tmore\r\nhello2\tx\ty\r\nhello2\tz\tw\r\n";

    public PackLangTests() : base(SmallPackage.Pack(
        ("resources/packLang.txt", Table),
        ("resources/lines.txt", Table.Replace("\r", "")),
        ("resources/langkey2mark.txt", """{"allmarks": ["en", "fa"], "fa": ["x"]}"""))) { }

    public override void Dispose()
    {
        string folder = Path.GetDirectoryName(Folders.install);
        base.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>A manager for a player whose system speaks a language with this mark.</summary>
    PackLangManager For(string mark)
    {
        // Index 2 is the column "fa", counted from 0 with the key column first.
        var manager = new PackLangManager { listPackLangSetting = [new PackLangSettings { systemLanguage = Application.systemLanguage, code = mark, langIndex = 2 }] };
        manager.Init();
        Expect("行数：4");
        Expect("行数：5");
        return manager;
    }

    [Fact]
    public void Texts_come_in_the_language_of_the_player_else_in_English()
    {
        PackLangManager manager = For("fa");
        // The choice is also written to the preferences, where the next manager would find it.
        Assert.Equal(("fa", 2, 1), (manager.UpdateLangueType(), manager.Ch_Res_Key_SystemLangIndex, Preferences.GetInt("ch_res_fa")));
        // "bye" has no text in this language and falls back to English, the later "hello2" wins,
        // and an unknown key is returned as it is.
        Assert.Equal(["你好", "Bye", "w", "unknown"], new[] { "hello", "bye", "hello2", "unknown" }.Select(manager.GetText));
        // What was chosen before goes before the system's language; marks that the package does not know do not count.
        Preferences.DeleteAll();
        Preferences.SetInt("ch_res_en", 1);
        Preferences.SetInt("ch_res_xx", 1);
        Assert.Equal("Hello\nyou", For("fa").GetText("hello"));
    }

    [Fact]
    public void A_table_saved_with_other_line_ends_has_no_texts()
    {
        // Rows end with a carriage return and a line feed; with line feeds alone the table is not
        // split into rows.
        var manager = new PackLangManager { Pack_Lang_Csv_Name = "lines" };
        manager.Init();
        // All of it is one line of titles.
        errors.Clear();
        Assert.True(manager.IsInit);
        Assert.Equal("hello", manager.GetText("hello"));
    }

    [Fact]
    public void Labels_show_them()
    {
        // Has to be set before the first label asks for a text, as the language is chosen by then.
        Preferences.SetInt("ch_res_fa", 1);
        var rich = new GameObject("Rich", typeof(RichLabel)).GetComponent<RichLabel>();
        rich.gameObject.SetActive(false);
        var text = new GameObject("Text", typeof(Label), typeof(I18NText)).GetComponent<I18NText>();
        Label plain = text.GetComponent<Label>();
        text.i18nKey = "hello";
        Assert.Equal(("你好", true), (plain.text, plain.gameObject.activeSelf));
        text.textMesh = rich;
        // An empty key clears both labels but leaves their visibility alone.
        text.i18nKey = "";
        Assert.Equal(("", "", true, false), (plain.text, rich.text, plain.gameObject.activeSelf, rich.gameObject.activeSelf));
        text.i18nKey = "bye";
        // With a rich label assigned, a real text goes there, and the plain label is hidden so
        // that it does not show twice.
        Assert.Equal(("Bye", false, true), (rich.text, plain.gameObject.activeSelf, rich.gameObject.activeSelf));

        var mesh = new GameObject("Mesh", typeof(RichLabel), typeof(I18NTextMesh)).GetComponent<I18NTextMesh>();
        mesh.i18nKey = "hello";
        Assert.Equal("你好", mesh.GetComponent<RichLabel>().text);

        // Neither panel was shown yet.
        var template = new GameObject("Template");
        template.SetActive(false);
        template.AddComponent<RichLabel>();
        template.AddComponent<I18NTextMesh>().i18nKey = "bye";
        // The template had no Label of its own; it has one once this component is added.
        template.AddComponent<I18NText>().i18nKey = "bye";
        Assert.Equal("Bye", template.GetComponent<Label>().text);

        template = new GameObject("Template");
        template.SetActive(false);
        template.AddComponent<Label>();
        template.AddComponent<PackLangText>().TextKey = "hello";
        // The key was set while the object was inactive, and the text has to be there once it is
        // switched on.
        template.SetActive(true);
        Assert.Equal("你好", template.GetComponent<Label>().text);

        Assert.Equal("i18n/zh_HK", I18NConfig.GetLanguageResPath(Language.ChineseTraditional));
        Assert.Null(I18NConfig.GetLanguageResPath(Language.French));
        new GameObject("Texts", typeof(I18NManager));
        Expect("解析国际化文本文件失败 i18n/default");
        // The package has no i18n file, so this text can come just from the start table.
        Assert.Equal("你好", I18NManager.GetText("hello"));
        errors.Clear();
    }
}
