/*
 * Answers a key with its text in the current language. The texts come from two sources: the
 * entries written here, and the rows of I18nStatic, which init adds. That table loads by callback
 * and calls init again on arrival, so init must bear being run more than once. Get reads the
 * language at each call, so a change of language needs no new init, but a panel has to ask again
 * for its texts.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>Texts by key, in the language in use.</summary>
public class I18nUtil : BaseManager<I18nUtil>
{
    /// <summary>These come before any table.</summary>
    static readonly Dictionary<string, I18nInfo> builtIn = new()
    {
        ["Start"] = new("开始", "START", "empezar", "início"),
        ["Quiz"] = new("关卡", "Quiz", "Prue", "Quiz"),
        ["Day"] = new("天数", "Day", "Día", "Dia"),
        ["Reward"] = new("奖励", "Reward", "Premio", "prêmio"),
        ["Get Reward"] = new("获得奖励", "Get Reward", "Obtener recompensa", "Obtenha recompensa"),
        ["NextDay"] = new("明天再来", "Come back tomorrow\nto get your reward!", "¡Vuelve mañana para recibir\ntu recompensa!", "Volte amanhã para receber\nsua recompensa!"),
        ["Tips"] = new("敬请期待", "coming soon", "próximamente", "em breve"),
        ["Free"] = new("免费领取", "Free", "Libre", "Admissão gratuita"),
        ["Next"] = new("下一关", "Next", "Next", "Next"),
        ["Comp"] = new("完成", "Complete", "Next", "Next"),
        ["AdOh"] = new("哎呀 !", "Oh !", "Maldita sea ！", "Droga !"),
        ["AdFail"] = new("广告加载失败。", "Ad loading failed.", "Error al cargar el anuncio.", "O carregamento do anúncio falhou"),
        ["AdTry"] = new("请稍后再试", "Please try again later", "Por favor, inténtelo de nuevo más tarde", "Por favor, tente novamente mais tarde"),
        ["AdLoad"] = new("赞助商广告加载中", "Sponsor ad loading", "Carga de anuncios de patrocinador", "Carregamento de anúncio do patrocinador"),
        ["Lv80_Desire1"] = new("环游世界", "Travel", "Viajar", "Viagens"),
        ["Lv80_Desire2"] = new("暴瘦暴富", "Richer", "Más rico", "Richer."),
        ["Lv80_Desire3"] = new("变美美美", "Beautiful", "Más hermoso", "Mais Bonita"),
        ["level$tips_i18n$1"] = new("阴天配雨伞-太阳配彩虹-雪人配雪花", "Cloudy day with umbrella - sun with rainbow - snowman with snowflake",
            "Día nublado con paraguas - sol con arco iris - Mu?eco de nieve con nieve", "Dia nublado com guarda-chuva sol com arco-íris boneco de neve com flocos de neve"),
        ["level$title_i18n$50"] = new("找出有几处不同", "Find out how many differences are there in the image", "Descubre cuántas diferencias hay en la imagen.", "Descubra quantas diferen?as existem na imagem."),
    };

    /// <summary>
    /// Empty until init has run; before that even the built-in keys are not found.
    /// </summary>
    Dictionary<string, I18nInfo> _i18n = new();

    public void init()
    {
        // Starts from a copy, so that rows of the table never enter builtIn and a second run
        // begins afresh.
        _i18n = new(builtIn);
        var sheet = StaticPool.Get<I18nStatic>();
        // Row 0 is left out. While the table is still loading its Count is 0, so the loop does
        // nothing and the built-in texts stand alone.
        for (int row = 1; row < sheet.Count; row++)
        {
            I18nStaticItem text = sheet.Get(row);
            // TryAdd keeps what is there: a built-in text wins over a row with the same key, and
            // among equal rows the first one wins.
            _i18n.TryAdd(text.Key, new I18nInfo(text.ZhCn, text.EnUs, text.EsEs, text.PtPt));
        }
    }

    /// <summary>
    /// An unknown key is logged and gives an empty text, as does a language outside the four, so
    /// callers never have to expect null for a missing key.
    /// </summary>
    public static string Get(string key)
    {
        if (!Instance._i18n.TryGetValue(key, out I18nInfo text))
        {
            Log.Info("dadadas" + key);
            return "";
        }
        return ResourceLoad.CurLang switch
        {
            LanguageType.zh_cn => text.Zh_Cn, LanguageType.en_us => text.En_Us, LanguageType.es_es => text.ES_ES, LanguageType.pt_pt => text.PT_PT, _ => "",
        };
    }

    /// <param name="unused">Has no effect.</param>
    public string Get(string key, int unused) => Get(key);
}
