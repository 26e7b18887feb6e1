// All parts of the game know these.
global using ZAZIzeves.Scripts.Utils;
