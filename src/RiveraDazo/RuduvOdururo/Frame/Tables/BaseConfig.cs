/*
 * Joins the kit's SheetTable with IConfig, whose ReSetData it inherits from there.
 */
namespace RuduvOdururoEnter;

public abstract class BaseConfig : RiveraDazo.Kits.SheetTable, IConfig;
