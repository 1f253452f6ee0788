/*
 * Puts ships on stands in a grid and hangs looks, wings or debuffs on them. Stand is the common
 * base: it makes a fixed place with the ship as its first child, and Shown loads the skin when
 * that child begins. Pages reach the ship through Transform[0], so nothing may be put before it.
 * Again repeats looks that pass, Overlays runs through the screen effects, Fate plays a ship's
 * life in a loop, and Weave sways it.
 */
namespace Torvane;

/// <summary>The gallery's pages on the player's ships.</summary>
static class ShipPages
{
    /// <summary>Each ship, weaving from side to side, one skin after another.</summary>
    [GalleryPage("Ships/All")]
    static SceneObject All()
    {
        var page = new SceneObject("All") { new StarBackground() };
        // Three columns, 2.3 apart, filled row by row from the top. Index 4 is column 1 of row 1,
        // which gives (0, 2).
        for (var i = 0; i < ShipModel.All.Length; i++)
            page.Add(Stand(ShipModel.All[i].Number, 0, new(i % 3 * 2.3f - 2.3f, 4.3f - i / 3 * 2.3f), 0.95f, true));
        return page;
    }

    [GalleryPage("Ships/Skins")]
    static SceneObject Skins()
    {
        var page = new SceneObject("Skins") { new StarBackground() };
        // One column for each ship and one row for each skin, BestSkin included. The columns share
        // a width of 7 around the middle: with 8 ships they are 0.875 apart and the first is at
        // -3.0625. The size shrinks with the number of ships as well, so that neighbours keep
        // their distance.
        for (var ship = 0; ship < ShipModel.All.Length; ship++)
            for (var skin = 0; skin <= ShipModel.All[ship].BestSkin; skin++)
                page.Add(Stand(ShipModel.All[ship].Number, skin,
                    new((ship - (ShipModel.All.Length - 1) / 2f) * 7 / ShipModel.All.Length, 4.9f - skin * 1.35f), 4.2f / ShipModel.All.Length, false));
        return page;
    }

    /// <summary>What can lie round a ship. What passes comes again and again.</summary>
    [GalleryPage("Ships/Shields")]
    static SceneObject Shields() => Looks("Shields",
        ("safe zone", ShipLooks.SafeZone), ("ship 8", ShipLooks.Ship8), ("ship 12", ShipLooks.Ship12), ("thunder", ShipLooks.Thunder),
        ("hawk wings", ShipLooks.HawkWings), ("chicken wings", () => ShipLooks.ChickenWings().Host), ("bubble", () => ShipLooks.Bubble().Host),
        ("barrier", () => ShipLooks.Barrier().Host), ("chronosphere", () => ShipLooks.Chronosphere().Host), ("super power", () => ShipLooks.Super().Host),
        ("bubble bursts", () => ShipLooks.BubbleBurst().Host), ("barrier bursts", () => ShipLooks.BarrierBurst().Host),
        ("chronosphere bursts", () => ShipLooks.ChronosphereRelease().Host), ("pickup", () => ShipLooks.Pickup().Host), ("merge", ShipLooks.Merge));

    [GalleryPage("Ships/States")]
    static SceneObject States() => Looks("States",
        ("burned", () => ShipLooks.Burned().Host), ("chilled", () => ShipLooks.Chilled().Host), ("frozen", () => ShipLooks.Frozen().Host),
        ("frozen in a block", () => new("Ice") { ShipLooks.IceBlock() }), ("poisoned", ShipLooks.Poison), ("evolved", () => ShipLooks.Evolved().Host),
        ("electro bomb on board", () => ShipLooks.Charged().Host), ("dragonfire bomb on board", () => ShipLooks.Embers().Host),
        ("front shield", static () =>
        {
            var shield = ShipLooks.Front();
            // Set while the shield is still on its own, before Looks hangs it on a ship; from then
            // on being enabled is enough to start its particles.
            shield.Get<WKShield>().psShield.PlayOnEnable = true;
            return shield;
        }
    ));

    static SceneObject Looks(string name, params (string Name, Func<SceneObject> Make)[] looks)
    {
        var page = new SceneObject(name) { new StarBackground() };
        for (var i = 0; i < looks.Length; i++)
        {
            Vector2 at = new(i % 3 * 2.4f - 2.4f, 4.35f - i / 3 * 2.2f);
            var stand = Stand(ShipModel.All[i % ShipModel.All.Length].Number, 0, at, 0.62f, false);
            var look = looks[i].Make();
            // The look becomes a child of the ship and not of the stand, so it takes on the ship's
            // scale of 0.01 times the size.
            stand.Transform[0].Host.Add(look);
            // Again sits on the stand, outside the look, because it has to switch the look on
            // again after that has switched itself off.
            stand.Add(new Again { look = look });
            page.Add(stand);
            // The canvas counts 100 to one unit of the world. The first stand, at (-2.4, 4.35),
            // gets its name at (-240, 329), which is 1.06 units below it.
            page.Add(new Canvas("Name") { new Label(looks[i].Name, 20, Ink.Dim).At(at.X * 100, at.Y * 100 - 106) }.Host);
        }
        return page;
    }

    [GalleryPage("Ships/Super wings")]
    static SceneObject Wings()
    {
        var page = new SceneObject("Wings") { new StarBackground() };
        // Five columns, 1.42 apart; index 7 is column 2 of row 1 and stands at (0, 3.25). Ships
        // repeat by the remainder when there are more wings than ships.
        for (var i = 0; i < WingLook.Count; i++)
        {
            Vector2 at = new(i % 5 * 1.42f - 2.84f, 4.8f - i / 5 * 1.55f);
            var stand = Stand(ShipModel.All[i % ShipModel.All.Length].Number, 0, at, 0.46f, false);
            // The content's names count from 1, the loop from 0.
            stand.Transform[0].Host.Add(Content.Load("Wings/Wing" + (i + 1)).Build());
            page.Add(stand);
        }
        return page;
    }

    /// <summary>What enemies do to the ship, and what then lies over the battle, one after another.</summary>
    [GalleryPage("Ships/Debuffs")]
    static SceneObject Debuffs()
    {
        var page = new SceneObject("Debuffs") { new StarBackground(), new Overlays() };
        // Leaves out the first value of the enum. The names of the others are used as content
        // paths below, so a new debuff needs content of the same name to appear here.
        var kinds = Enum.GetValues<PlayerDebuff>()[1..];
        for (var i = 0; i < kinds.Length; i++)
        {
            Vector2 at = new(i % 3 * 2.3f - 2.3f, 3.9f - i / 3 * 2.7f);
            var stand = Stand(ShipModel.All[i % ShipModel.All.Length].Number, 0, at, 0.75f, false);
            var effect = Content.Load("WK/Debuffs/" + kinds[i]).Build();
            stand.Transform[0].Host.Add(effect);
            stand.Add(new Again { look = effect });
            page.Add(stand);
            page.Add(new Canvas("Name") { new Label(kinds[i].ToString(), 22, Ink.Dim).At(at.X * 100, at.Y * 100 - 122) }.Host);
        }
        return page;
    }

    /// <summary>That of an event, at each of its levels.</summary>
    [GalleryPage("Ships/Event ship")]
    static SceneObject OfEvent()
    {
        var page = new SceneObject("Event ship") { new StarBackground() };
        // Level 2 stands in the middle, levels 1 and 3 at 2.3 to either side.
        for (var level = 1; level <= 3; level++)
        {
            var ship = Content.Load("WK/EventShip").Build();
            ship.Get<EventShipController>().SetLevel(level);
            page.Add(new SceneObject("Place", at: new((level - 2) * 2.3f, 0), scale: 1.6f) { ship });
        }
        return page;
    }

    /// <summary>They fly in, are hit, explode, come back, and leave.</summary>
    [GalleryPage("Ships/Life")]
    static SceneObject Life()
    {
        var page = new SceneObject("Life") { new StarBackground() };
        for (var i = 0; i < ShipModel.All.Length; i++)
        {
            var stand = Stand(ShipModel.All[i].Number, i % ShipSkinTemplates.Skins, new(i % 3 * 2.3f - 2.3f, 4 - i / 3 * 2.3f), 0.8f, false);
            // Each ship starts half a second after the one before it, so they are seen in
            // different stages: the fourth waits 1.5 seconds.
            stand.Add(new Fate { delay = i * 0.5f });
            page.Add(stand);
        }
        return page;
    }

    /// <summary>
    /// Position belongs to the stand, scale and movement to the ship inside it. Weave and Fate can
    /// therefore write the ship's local position without losing its place in the grid. The ship
    /// must stay the first child, as callers find it by index 0.
    /// </summary>
    internal static SceneObject Stand(int ship, int skin, Vector2 at, float size, bool weaves, int costume = 0)
    {
        var shown = new SceneObject("Ship", scale: 0.01f * size) { new Shown { ship = ship, skin = skin, costume = costume } };
        var stand = new SceneObject("Stand", at: at) { shown };
        if (weaves)
            shown.Add(new Weave());
        return stand;
    }

    /// <summary>A ship outside a battle.</summary>
    sealed class Shown : Component
    {
        public int ship, skin, costume;

        /// <summary>
        /// Reads the fields when the component begins, so they must be set by then; a later change
        /// has no effect. The loader is placed under the ship before it is told to load.
        /// </summary>
        protected override void OnBegin()
        {
            var loader = new WKShipSkinLoader();
            new SceneObject("Loader") { loader }.Place(Transform);
            loader.LoadShipSkin(ship, skin, costume);
        }
    }

    /// <summary>Shows a look, and shows it again where it has gone by itself.</summary>
    sealed class Again : Component
    {
        public SceneObject look;

        protected override void OnBegin() => Every(0.2f, 1.7f, () =>
        {
            // Particles that don't start on being enabled are played again by hand. Any other look
            // is simply switched on, which brings it back if it had hidden itself.
            if (look.Get<Particles>() is { PlayOnEnable: false } effect)
                effect.Play();
            else
                look.SetActive(true);
        });
    }

    sealed class Overlays : Component
    {
        const float Shown = 2.5f;

        protected override void OnBegin() => Run(Show());

        IEnumerator<Wait> Show()
        {
            var name = new Label("", 26, Ink.Ice).At(0, -520);
            new Canvas("Name") { name }.Host.Place(Transform);
            // Goes through the effects without end. Each is destroyed before the next is made, so
            // two never lie over each other.
            while (true)
                foreach (var kind in Enum.GetValues<ScreenEffect>())
                {
                    name.Text = $"over the battle: {kind}";
                    var effect = Content.Load("WK/ScreenEffect/" + kind).Make(parent: Transform);
                    effect.InChildren<Particles>().Play();
                    if (effect.InChildren<Animator>() is { } animator)
                    {
                        // Speeds the animation up or down so that a clip as long as the default
                        // debuff fits the 2.5 seconds it is shown. Were that default 5 seconds,
                        // the speed would be 2.
                        animator.Speed = PlayerController.defaultDebuffDur / Shown;
                        animator.Play("Effect", 0);
                    }
                    yield return Shown;
                    effect.Destroy();
                }
        }
    }

    sealed class Fate : Component
    {
        public float delay;

        protected override void OnBegin() => Run(Live());

        IEnumerator<Wait> Live()
        {
            var ship = Transform[0];
            var bubble = ShipLooks.SafeZone().Place(ship);
            yield return delay;
            // Looked up only after the wait, because the skin is not there until Shown has begun
            // and loaded it.
            var skin = InChildren<WKShipSkin>();
            while (true)
            {
                // Each round starts 9 below the stand and reaches it in half a second, the same
                // time as the wait that follows the move.
                ship.LocalPosition = new(0, -9);
                skin.anim.Play("Arrive", 0);
                ship.LocalMoveYTo(0, 0.5f);
                yield return 0.5f;
                skin.PlayIntro(false, 0, null);
                yield return 1;
                for (var hit = 0; hit < 2; hit++)
                {
                    skin.Flash(-0.35f);
                    yield return 0.5f;
                }
                HitMark.Show(ship.Position + new Vector2(0.1f, 0.3f), Content.Load("Pools/BullEnemy").Sample.Get<EBull>());
                Content.Load("Ships/Explosion").Make<Particles>(ship.Position).Play();
                skin.Explode(false);
                // Hides only the animated part. The skin component and this routine are not
                // switched off with it, so the ship can return 1.2 seconds later under its bubble.
                skin.anim.Host.SetActive(false);
                yield return 1.2f;
                skin.anim.Host.SetActive(true);
                bubble.SetActive(true);
                yield return 1.5f;
                bubble.SetActive(false);
                skin.PlayOutro();
                yield return skin.outroDelay;
                // Dips for 0.8 seconds, then shoots up for 1. The wait of 2.5 outlasts both by
                // 0.7, so the next round doesn't move the ship while this is still running.
                ship.LocalMoveYTo(-1, 0.8f).With(Ease.Linear).Then(() => ship.LocalMoveYTo(13, 1).With(Ease.Linear));
                yield return 2.5f;
            }
        }
    }

    sealed class Weave : Component
    {
        /// <summary>
        /// The height swings twice for each swing to the side, which draws a lying figure of eight,
        /// 1.8 wide and 0.6 high, in about 2.6 seconds. The local position is overwritten every
        /// frame, so nothing else can move the ship meanwhile.
        /// </summary>
        protected override void OnFrame()
        {
            var t = (float)Time.SinceLoad;
            Transform.LocalPosition = new(0.9f * MathF.Sin(t * 2.4f), 0.3f * MathF.Sin(t * 4.8f));
        }
    }
}
