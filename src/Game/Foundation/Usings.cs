global using Torvane.Localization;
global using Torvane.Torm.Utilitys.Timer;
