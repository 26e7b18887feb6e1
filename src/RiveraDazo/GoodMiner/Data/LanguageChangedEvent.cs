/*
 * Carries a language and a flag to the handlers of this class.
 */
using Quenmoor;

namespace GoodMiner;

public class LanguageChangedEvent : BaseEvent
{
    public Engine.Language eLanguage;
    public bool isInit;
}
