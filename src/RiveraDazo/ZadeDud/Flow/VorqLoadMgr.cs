/*
 * Closes the generic loader over Copy and adds nothing itself.
 */
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.ZadeDud;

public class VorqLoadMgr : VorqLoadMgr<Copy>;
