/*
 * Sets off one trap again and again on an otherwise empty field. The pages differ in how they
 * start it: by its number, by the wing that sends it, or by a call to the trap itself. The first
 * two are turned into such a call by Page(int, float) and Wing. All end in the public Page, which
 * builds the trap manager, gives it a timer and puts it on a page with the field that refers to
 * it.
 */
namespace Torvane;

/// <summary>The gallery's pages on what troubles the player's half of the field: one for each trap of the late levels.</summary>
static class TrapPages
{
    /// <summary>
    /// The number passed is one below that in the title, here and up to the tenth page. The second
    /// figure is the seconds from one start to the next.
    /// </summary>
    [GalleryPage("Traps/1 Blasts")]
    static SceneObject Blasts() => Page(0, 7);

    [GalleryPage("Traps/2 Black holes")]
    static SceneObject BlackHoles() => Page(1, 9);

    [GalleryPage("Traps/3 Poison")]
    static SceneObject Poison() => Page(2, 14);

    [GalleryPage("Traps/4 Bombers")]
    static SceneObject Bombers() => Page(3, 9);

    [GalleryPage("Traps/5 Totems")]
    static SceneObject Totems() => Page(4, 22);

    [GalleryPage("Traps/6 Webs")]
    static SceneObject Webs() => Page(5, 9);

    [GalleryPage("Traps/7 Ghosts")]
    static SceneObject Ghosts() => Page(6, 25);

    [GalleryPage("Traps/8 Thunder walls")]
    static SceneObject Walls() => Page(7, 25);

    [GalleryPage("Traps/9 Beams")]
    static SceneObject Beams() => Page(8, 28);

    [GalleryPage("Traps/10 Gifts")]
    static SceneObject Gifts() => Page(9, 16);

    [GalleryPage("Traps/11 Falling wardens")]
    static SceneObject Wardens() => Page(static traps => traps.trapEnemySpawn.Active(), 8);

    // What wings send to other players

    [GalleryPage("Traps/20 Confusion")]
    static SceneObject Confusion() => Wing(SuperWings.Lover, 11);

    [GalleryPage("Traps/21 Slowing beams")]
    static SceneObject SlowingBeams() => Wing(SuperWings.Summer, 14);

    [GalleryPage("Traps/22 Stun bombs")]
    static SceneObject StunBombs() => Wing(SuperWings.Liberty, 12);

    [GalleryPage("Traps/23 Dragon bombs")]
    static SceneObject DragonBombs() => Wing(SuperWings.Dragon, 11);

    [GalleryPage("Traps/24 Chicken rain")]
    static SceneObject ChickenRain() => Wing(SuperWings.Turkey, 11);

    /// <summary>
    /// Calls the support half of the chicken rain directly, whereas the page above goes by way of
    /// its wing.
    /// </summary>
    [GalleryPage("Traps/24 Shields to catch")]
    static SceneObject Shields() => Page(static traps => traps.trapChickenRain.ActivateSupport(false), 12);

    [GalleryPage("Traps/25 Presents")]
    static SceneObject Presents() => Page(static traps => traps.trapChristmasGift.Active(false), 6);

    [GalleryPage("Traps/27 Hearts")]
    static SceneObject Hearts() => Page(static traps =>
    {
        // The number of hearts is set before the two calls that send them out, and again in each
        // round.
        traps.trapAngelHeart.TotalHeart = 9;
        traps.trapAngelHeart.ActivateMain();
        traps.trapAngelHeart.ShootSup();
    }, 6);

    [GalleryPage("Traps/26 Fireworks")]
    static SceneObject Fireworks() => Wing(SuperWings.Viper, 11);

    [GalleryPage("Traps/28 Clovers")]
    static SceneObject Clovers() => Wing(SuperWings.Fortune, 16);

    [GalleryPage("Traps/31 Whirlpool")]
    static SceneObject Whirlpool() => Wing(SuperWings.Tidal, 9);

    static SceneObject Wing(int wing, float period) => Page(traps => traps.TryWing(wing), period);

    static SceneObject Page(int kind, float period) => Page(traps => traps.ActiveTrap(kind), period);

    /// <summary>
    /// Takes any action on the manager, so a new trap needs no more than a call to this.
    /// </summary>
    public static SceneObject Page(Action<TrapManager> start, float period)
    {
        var traps = Content.Load("TrapManager").Build();
        var manager = traps.Get<TrapManager>();
        // The timer belongs to the manager itself. The first start comes after 0.3 seconds, and
        // later ones follow by the period whether or not the last trap has ended, so the period
        // has to cover the trap's whole run.
        manager.Every(0.3f, period, () => start(manager));
        // The field gets the same manager that the timer drives, so both speak of one set of
        // traps.
        return new("Page") { new SceneObject("Field") { new Field { trapManager = manager } }, new StarBackground(), traps };
    }
}
