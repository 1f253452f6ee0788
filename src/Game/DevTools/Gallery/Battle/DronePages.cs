/*
 * Shows drones as pictures, skins and pickups, in the hangar, and firing at targets. The firing
 * and skin pages place Standing components, which build their drone when they begin, so number,
 * skin and label must be set before then. A Standing with a label raises its drone's level by the
 * clock, which keeps the two drones of a range in step. The hangar page first writes the player's
 * state, then builds the screen, and Visit clicks through the list there.
 */
using static Torvane.ArmsPages;

namespace Torvane;

/// <summary>The gallery's pages on drones.</summary>
static class DronePages
{
    /// <summary>
    /// A lifetime long enough that a drone does not expire while its page is open.
    /// </summary>
    const float Always = 1_000_000;

    [GalleryPage("Drones/All")]
    static SceneObject All()
    {
        var page = new SceneObject("All") { new StarBackground() };
        // Four to a row: i = 5 stands at 1 * 1.7 - 2.55 = -0.85 and 4 - 2.4 = 1.6. Drones are
        // numbered from 1, so the picture is asked for with i + 1.
        for (var i = 0; i < DroneTemplates.Count; i++)
            page.Add(new SceneObject("Drone", at: new(i % 4 * 1.7f - 2.55f, 4 - i / 4 * 2.4f))
            {
                new SpriteRenderer { Picture = MiniShipController.PictureOf(i + 1, 0) },
            });
        return page;
    }

    /// <summary>Each drone in each of its looks.</summary>
    [GalleryPage("Drones/Looks")]
    static SceneObject Looks()
    {
        var page = Page("Looks");
        // Skin 0 is the plain look and comes on top of those that SkinsOf counts, hence <=: a
        // drone with 3 skins fills four places.
        for (var drone = 1; drone <= DroneTemplates.Count; drone++)
            for (var skin = 0; skin <= MiniShipController.SkinsOf(drone); skin++)
                page.Add(new SceneObject("Place", at: new(skin * 0.95f - 2.85f, 5.35f - drone * 0.69f), scale: 0.75f)
                {
                    new Standing { drone = drone, skin = skin },
                });
        return page;
    }

    [GalleryPage("Drones/Pickups")]
    static SceneObject Pickups()
    {
        var page = new SceneObject("Pickups") { new StarBackground() };
        for (var i = 0; i < DroneTemplates.Count; i++)
        {
            var pickup = Content.Load("Pools/BonusMini").Build();
            pickup.Transform.Position = new(i % 4 * 1.7f - 2.55f, 4 - i / 4 * 2.4f);
            var one = pickup.Get<BonusMiniController>();
            // With no speed the pickup stays in its place in the grid.
            one.speed = 0;
            // Takes the zero-based index, unlike PictureOf, which takes the drone's number.
            one.SetType(i);
            page.Add(pickup);
        }
        return page;
    }

    /// <summary>The hangar's page of the drones, one after another, from the last one on, for who may have the next.</summary>
    [GalleryPage("Hangar/Drones")]
    static SceneObject InHangar()
    {
        // State is written before HangarScene.Build, so that the screen finds it when it is made.
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        (string Key, int Value)[] purse = [(GAMESTATE.TICKET, 400), (GAMESTATE.CRYSTAl, 900), (GAMESTATE.GOLD, 250_000)];
        foreach (var (key, value) in purse)
            DecodeData.Set(key, value);
        // Drones 1 to 11 are marked as owned and 12 is left alone, which makes it the next to be
        // had. The power of 9 is set to 7, apart from the rest, which get just what an unlock
        // requires.
        for (var drone = 1; drone <= 11; drone++)
        {
            DecodeData.Set(GAMESTATE.MINI_SHIP + drone, 1);
            DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + drone, drone == 9 ? 7 : UIMiniShip.powerRequireUnlock);
        }
        var page = new SceneObject("Hangar") { new Visit() };
        foreach (var part in HangarScene.Build())
            page.Add(part);
        return page;
    }

    [GalleryPage("Drones/1 Sparrow, 2 Firefly")]
    static SceneObject First() => Range(1, 2);

    [GalleryPage("Drones/3 Sentry, 4 Hornet")]
    static SceneObject Second() => Range(3, 4);

    [GalleryPage("Drones/5 Magnet, 6 Frostbite")]
    static SceneObject Third() => Range(5, 6);

    [GalleryPage("Drones/7 Medic, 8 Trickster")]
    static SceneObject Fourth() => Range(7, 8);

    [GalleryPage("Drones/9 Powderkeg, 10 Falcon")]
    static SceneObject Fifth() => Range(9, 10);

    /// <summary>It goes off where it lies, again and again.</summary>
    [GalleryPage("Drones/The bomb of a duel")]
    static SceneObject DuelBomb()
    {
        var page = Page("Duel bomb");
        var bomb = Content.Load("Pools/BombDrone9").Build();
        bomb.Get<BombDrone9>().isPVPSkin = true;
        page.Add(bomb);
        // The timer hangs on the page's first component, not on the bomb, because the bomb is
        // switched off in the callback. Switching it off and on again makes it start over.
        page.Components[0].Every(2, 2, () =>
        {
            bomb.SetActive(false);
            bomb.SetActive(true);
        });
        return page;
    }

    [GalleryPage("Drones/11 Shepherd, 12 Narwhal")]
    static SceneObject Sixth() => Range(11, 12);

    [GalleryPage("Drones/13 Dynamo, 14 Comet")]
    static SceneObject Seventh() => Range(13, 14);

    /// <summary>
    /// A range needs two drones, so 15 is paired with 11, which also appears on another page.
    /// </summary>
    [GalleryPage("Drones/15 Fencer, 11 Shepherd")]
    static SceneObject Eighth() => Range(15, 11);

    /// <summary>Two drones fire at rows of enemies. Every four seconds they are two levels stronger; at last they are evolved.</summary>
    static SceneObject Range(int left, int right)
    {
        var page = Page("Range");
        // Three rows of four: i = 7 stands at 3 * 1.7 - 2.55 = 2.55 and 4.4 - 1.5 = 2.9.
        for (var i = 0; i < 12; i++)
            page.Add(Target(new(i % 4 * 1.7f - 2.55f, 4.4f - i / 4 * 1.5f)));
        page.Add(Place(left, -1.7f));
        page.Add(Place(right, 1.7f));
        return page;

        static SceneObject Place(int drone, float x)
        {
            var label = new Label("", 26, Color.Hex("#BFF3FF"));
            label.Host.Transform.LocalPosition = new(0, -0.9f);
            // Text is measured in canvas units; at a hundredth, a size of 26 becomes 0.26 in the
            // world.
            label.Host.Transform.LocalScale = new(0.01f);
            return new("Place", at: new(x, -3.4f)) { new Standing { drone = drone, label = label }, label.Host };
        }
    }

    sealed class Visit : Component
    {
        protected override void OnBegin() => Run(Look());

        static IEnumerator<Wait> Look()
        {
            const float Each = 2;
            // Gives the hangar time to start, since the next line needs UIUpgradeShip.instance.
            yield return 0.5f;
            UIUpgradeShip.instance.ClickTabMini();
            // Counts down and wraps from 1 to the last drone without end. The click takes an index
            // from 0, hence drone - 1.
            for (var drone = DroneTemplates.Count; ; drone = drone == 1 ? DroneTemplates.Count : drone - 1)
            {
                UIUpgradeShip.instance.ClickSelectMini(drone - 1);
                yield return Each;
            }
        }
    }

    /// <summary>A drone without a ship. With a label it fires, and grows stronger.</summary>
    sealed class Standing : Component
    {
        const float Pace = 4;
        /// <summary>
        /// Not a real power level but the step after 10, which Grow turns into the evolved form.
        /// </summary>
        const int Evolved = 12;

        public int drone, skin;
        public Label label;

        MiniShipController shown;

        protected override void OnBegin()
        {
            var host = DroneTemplates.Build(drone);
            shown = host.Get<MiniShipController>();
            host.Transform.Position = default;
            host.Place(Transform);
            // The drone is placed and activated before its lifetime and skin are set.
            host.SetActive(true);
            shown.timeLife = Always;
            shown.ApplySkin(skin);
            if (label != null)
                Every(0, Pace, Grow);
            else
                shown.On = false;
        }

        /// <summary>
        /// Level comes from the clock, and rounding absorbs small delays of the timer. At 8 seconds
        /// it is 2 * 2 % 14 = 4; at 24 it is 12, shown as power 10 with evolve level 3; at 28 it is
        /// back to 0. CheckState comes after both fields are set, so that it sees them together.
        /// </summary>
        void Grow()
        {
            var level = (int)Math.Round(Time.SinceLoad / Pace) * 2 % (Evolved + 2);
            (shown.levelPower, shown.evolveLevel) = (Math.Min(level, 10), level == Evolved ? 3 : 0);
            shown.CheckState();
            label.Text = level == Evolved ? "EVOLVED" : "LEVEL " + shown.levelPower;
        }
    }
}
