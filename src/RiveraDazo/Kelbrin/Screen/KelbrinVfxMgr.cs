/*
 * Closes the generic VorqVfxMgr over Copy and adds no members.
 */
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.Kelbrin;

public class KelbrinVfxMgr : VorqVfxMgr<Copy>;
