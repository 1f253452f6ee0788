global using Torvane.Torm.Utilitys.Timer;
