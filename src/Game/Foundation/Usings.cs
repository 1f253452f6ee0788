global using Torvane.Localization;
global using Torvane.Torm.Utilitys.Physics;
global using Torvane.Torm.Utilitys.Timer;
global using Torvane.ZELPlugins;
global using static Torvane.Localization.GameText;
global using static Torvane.ShipIndex;
