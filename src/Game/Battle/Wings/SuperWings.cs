namespace Torvane;

/// <summary>The numbers of the super wings that bring a power of their own, by the names that the player reads.</summary>
static class SuperWings
{
    public const int Halloween = 2, Angel = 3, Hawk = 4, Carnival = 5, Infinity = 7, XFire = 9, Evolve = 10, Phantom = 11, Transform = 12, FireAndIce = 13,
        Shield = 14, Mega = 15, Golden = 17, Aqua = 19, Lover = 20, Summer = 21, Liberty = 22, Dragon = 23, Turkey = 24, Christmas = 25,
        Viper = 26, Heart = 27, Fortune = 28, Eggbit = 29, EmberstarHawk = 30, Tidal = 31;
}
