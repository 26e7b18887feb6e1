namespace DovoriDozezoriEnter;

/// <summary>The game's own dialogs bring their texts along.</summary>
public class LocalizationManager : RiveraDazo.Kits.SystemTexts<LocalizationManager, LanguageConfig>;
