/*
 * Sets up one special thing at a time, mostly beside a ship from ShipPages.Stand, and repeats it
 * by a timer. Turns is that timer: each page gives it an action and a period. Page covers the
 * simple case, where a thing is started afresh by switching it off and on. Rewind and Glitch act
 * on ships through Each, which finds their skins in the scene.
 */
namespace Torvane;

/// <summary>The gallery's pages on what a ship has only at times: rare boosters, guests, and tricks with time.</summary>
static class SpecialPages
{
    [GalleryPage("Specials/Dragonfire bomb")]
    static SceneObject Bomb()
    {
        var bomb = DragonfireBomb.Build(out var stone);
        var page = Page("Bomb", bomb, 9, new(0, -4));
        page.Add(new Field());
        // Fills the stone's energy again once a minute, apart from the restart that Page does
        // every 9 seconds.
        page.Add(new Turns { act = () => stone.energy = 3, every = 60 });
        return page;
    }

    [GalleryPage("Specials/Shield of scales")]
    static SceneObject Scales() => Page("Scales", BoosterTemplates.Scales(), 5);

    [GalleryPage("Specials/Wings of drone 7")]
    static SceneObject Wings()
    {
        var wings = Content.Load("Battle/DroneWings").Build();
        return new("Wings")
        {
            new StarBackground(), ShipPages.Stand(3, 0, new(0, -4), 1, false), new Field(),
            wings, new Turns { act = () => wings.Get<DroneWings>().SetInfo(6), every = 8 },
        };
    }

    [GalleryPage("Specials/Support gun")]
    static SceneObject Gun()
    {
        var page = new SceneObject("Gun") { new StarBackground(), new Field() };
        page.Add(new Turns { act = static () => Content.Load("Battle/SupportGun").Make(new Vector2(0, 5)), every = 5 });
        return page;
    }

    /// <summary>As the hangar shows them.</summary>
    [GalleryPage("Specials/Escorts on a menu")]
    static SceneObject Escorts()
    {
        ShipStage needle = new(330), element = new(330);
        var page = new Canvas("Escorts") { needle.At(0, 230), element.At(0, -230) }.Host;
        page.Add(new Turns
        {
            act = () =>
            {
                // The levels are stored one below the ship's number: index 2 is for ship 3, index
                // 10 for ship 11. They must be set before the stages show the ships, and they stay
                // changed after the page is closed.
                ItemManager.evolveLevel[2] = ItemManager.evolveLevel[10] = WKShipSkin.ShiningLevel;
                needle.Show(3, 0);
                element.Show(11, 0);
            },
            every = 60,
        });
        return page;
    }

    /// <summary>They take turns with the wings that the ship has.</summary>
    [GalleryPage("Specials/Celestial wings")]
    static SceneObject Celestial()
    {
        var stand = ShipPages.Stand(13, 0, default, 1.4f, false);
        var usual = Content.Load("Wings/Wing8").Build();
        var blessed = Content.Load("Wings/WingCelestialBlessing").Build();
        (blessed.Get<CelestialBlessingWing>().normalWings, blessed.Get<CelestialBlessingWing>().forceAugment) = (usual.Get<SuperWingController>(), 1);
        // Both wings hang on the same ship. The blessed ones were given the usual ones above,
        // before either was added, so they know whom to take turns with.
        stand.Transform[0].Host.Add(usual);
        stand.Transform[0].Host.Add(blessed);
        return new("Celestial") { new StarBackground(), stand };
    }

    [GalleryPage("Specials/Fish")]
    static SceneObject Fish()
    {
        // What is made under the sea is measured in hundredths of a unit, by its scale.
        var sea = new SceneObject("Sea", scale: 0.01f);
        return new("Fish")
        {
            new StarBackground(), ShipPages.Stand(2, 0, new(0, -2), 1, false), new Field(), sea,
            new Turns { act = () => Content.Load("Companion/FishSummer25").Make(parent: sea.Transform), every = 26 },
        };
    }

    [GalleryPage("Specials/Time runs back")]
    static SceneObject Rewind()
    {
        var page = new SceneObject("Rewind") { new StarBackground() };
        for (var i = 0; i < ShipModel.All.Length; i++)
            page.Add(ShipPages.Stand(ShipModel.All[i].Number, 0, new(i % 3 * 2.3f - 2.3f, 4 - i / 3 * 2.3f), 0.8f, false));
        page.Add(new Turns { act = static () => Each(static skin => skin.Explode(true)), every = 4 });
        return page;
    }

    [GalleryPage("Specials/Glitch")]
    static SceneObject Glitch()
    {
        var manager = new GlitchManager();
        var page = new SceneObject("Glitch") { new StarBackground(), manager };
        for (var i = 0; i < ShipModel.All.Length; i++)
            page.Add(ShipPages.Stand(ShipModel.All[i].Number, 0, new(i % 3 * 2.3f - 2.3f, 4 - i / 3 * 2.3f), 0.8f, false));
        page.Add(new Turns
        {
            act = () =>
            {
                // Every skin is prepared before the manager sets off the teleport.
                Each(static skin => skin.SetupGlitchEffect());
                manager.TriggerTeleportEffect();
            },
            every = 2,
        });
        return page;
    }

    /// <summary>
    /// Searches the scenes anew at each call, because the skins are loaded only after the ships
    /// have begun. It reaches all skins that are found, not just those of one page.
    /// </summary>
    static void Each(Action<WKShipSkin> act)
    {
        foreach (var skin in Scenes.FindAll<WKShipSkin>())
            act(skin);
    }

    /// <summary>
    /// The thing is moved to the ship's place while it is off, so that it is already there when it
    /// starts again. The default place is the middle.
    /// </summary>
    static SceneObject Page(string name, SceneObject thing, float every, Vector2 at = default) => new(name)
    {
        new StarBackground(), ShipPages.Stand(3, 0, at, 1, false), thing,
        new Turns { act = () => { thing.SetActive(false); thing.Transform.Position = at; thing.SetActive(true); }, every = every },
    };

    sealed class Turns : Component
    {
        public Action act;
        public float every;

        /// <summary>
        /// The first call comes after half a second, not at once. Action and period are read here,
        /// so both must be set before the component begins.
        /// </summary>
        protected override void OnBegin() => Every(0.5f, every, act);
    }
}
