using System.Runtime.CompilerServices;

namespace Torvane;

/// <summary>The layers of the battle: who touches whom, and what is drawn before what.</summary>
static class BattleLayers
{
    extension(Layers)
    {
        public static int Player => 8;

        public static int PlayerBullet => 9;

        public static int Enemy => 10;

        public static int EnemyBullet => 11;

        /// <summary>What the ship can collect.</summary>
        public static int Pickup => 12;

        /// <summary>The few shots and shields of the player's side that enemy bullets break on.</summary>
        public static int Breaker => 13;

        /// <summary>Clouds, which only enemies notice.</summary>
        public static int Cloud => 14;

        /// <summary>The edges of the field, where shots of the player's side may end or bounce.</summary>
        public static int Wall => 15;
    }

    // The engine asks for the table before any scene of the game exists.
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Define()
    {
        Layers.Define(0, "Default");
        Layers.Define(Layers.Player, "Player", Layers.Enemy, Layers.EnemyBullet, Layers.Pickup);
        Layers.Define(Layers.PlayerBullet, "PlayerBullet", Layers.Enemy, Layers.Wall);
        Layers.Define(Layers.Enemy, "Enemy");
        Layers.Define(Layers.EnemyBullet, "EnemyBullet");
        Layers.Define(Layers.Pickup, "Pickup");
        Layers.Define(Layers.Breaker, "Breaker", Layers.Enemy, Layers.EnemyBullet);
        Layers.Define(Layers.Cloud, "Cloud", Layers.Enemy);
        Layers.Define(Layers.Wall, "Wall");
        // On the field itself, which is "Default", the order decides. From the back: shots of the player's side (-3), ships, enemies and bosses (0 to 19),
        // blasts (20 to 28), banners, signs and bars (29, 30), mines, nets and bombs (31 to 38), bullets (39 to 43). So nothing hides what can kill.
        SortingLayers.Set("background", "Default", "object", "effect", "ui", "dialog");
    }
}
