/*
 * Ties the kit's SystemTexts to this game's LanguageConfig; the behaviour is inherited.
 */
namespace BrickRunnerEnter;

public class LocalizationManager : RiveraDazo.Kits.SystemTexts<LocalizationManager, LanguageConfig>;
