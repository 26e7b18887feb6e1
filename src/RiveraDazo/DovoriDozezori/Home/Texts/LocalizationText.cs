/*
 * Ties the kit's keyed label to the event of a language change.
 */
namespace DovoriDozezoriEnter;

public class LocalizationText : RiveraDazo.Kits.KeyedLabel<EventManager, EventKey>
{
    protected override EventKey change => EventKey.EventLanguageChange;
}
