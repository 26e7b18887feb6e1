/*
 * Binds the kit's generic level manager to levels of type RezurErVorqLevel.
 */
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

public class VorqLevelMgr : VorqLevelMgr<Copy, RezurErVorqLevel>;
