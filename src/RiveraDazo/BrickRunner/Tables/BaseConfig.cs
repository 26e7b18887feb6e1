// All tables have the same base, those of the kits too.
global using BaseConfig = RiveraDazo.Kits.SheetTable;
