/*
 * Shows the ships' shots in their skins and lets whole ships fire without a battle. Skins lays out
 * still pictures and glowing shots from the bullet configuration. Gun puts a PlayerController, its
 * skin loader and a FiringRange on one object; these find the controller with Get, so they have to
 * share that host. FiringRange then does each frame what a battle would: it sets the level, counts
 * down the delay and fires.
 */
namespace Torvane;

/// <summary>The gallery's firing range: each ship's weapon, growing stronger by a level every second.</summary>
static class WeaponPages
{
    /// <summary>Each shape in the colours of the skins; below, the glows of what a shot may carry.</summary>
    [GalleryPage("Weapons/Skins")]
    static SceneObject Skins()
    {
        var page = new SceneObject("Page");
        var config = WKBulletConfig.instance;
        Picture[][] shapes =
        [
            config.ship1_bull_sprites, config.ship2_bull_sprites, config.ship3_bull_sprites, config.ship4_bullMain_sprites, config.ship4_bullSub_sprites,
            config.ship7_bullMain_sprites,
        ];
        // One row for each weapon, 1.2 apart from y = 4 down to -2, and one column for each skin.
        // Rows may differ in length.
        for (var row = 0; row < shapes.Length; row++)
            for (var skin = 0; skin < shapes[row].Length; skin++)
                page.Add(new SceneObject("Shot", at: new(skin * 0.85f - 3, 4 - row * 1.2f)) { new SpriteRenderer { Picture = shapes[row][skin] } });
        Color[] glows = [config.colorBurned, config.colorChilled, config.colorToxic, config.colorEvolveS1, config.colorEvolveS2, config.colorShip1Skin4];
        for (var i = 0; i < glows.Length; i++)
            page.Add(new SceneObject("Glow", at: new(i * 1.1f - 2.75f, -4)) { new GlowingShot { color = glows[i] } });
        return page;
    }

    /// <summary>
    /// A level of -1 makes the weapon climb through its levels by itself.
    /// </summary>
    public static SceneObject Range(int ship) => new("Page") { Gun(ship, new(0, -4), level: -1) };

    /// <param name="ship">From 1.</param>
    /// <param name="level">Below 0 it grows by one each second.</param>
    public static SceneObject Gun(int ship, Vector2 at, int level, int skin = 0, bool fires = true)
    {
        var label = new Label("", 30, Color.Hex("#BFF3FF"));
        label.Host.Transform.LocalPosition = new(0, -90);
        // Ships count from 1, bullet types from 0.
        var gun = new PlayerController { typeBull = ship - 1, flyInStartYoffset = 0 };
        var host = new SceneObject("Ship", at: at, scale: 0.01f)
        {
            gun,
            new ShownShip { ship = ship, skin = skin },
            fires ? new FiringRange { fixedLevel = level, skin = skin, label = label } : null,
            label.Host,
        };
        // Comes last, when the gun already sits on its host.
        WeaponParts.Mount(gun);
        return host;
    }

    /// <summary>Lets one glowing shot after another rise.</summary>
    sealed class GlowingShot : Component
    {
        public Color color;

        protected override void OnBegin() => Every(0, 0.5f, Shoot);

        void Shoot()
        {
            // A shot lasts one second and a new one comes every half second, so about two are in
            // the air at a time.
            var shot = PoolUtils.Spawn<BulletController>("BullPlayer", Transform.Position);
            shot.setBull(-1, 1, 1, 2);
            shot.mSpriteRenderer.Picture = WKBulletConfig.instance.ship1_bull_sprites[0];
            shot.AttachGlow(color);
            shot.DelayDestroy(1);
        }
    }

    sealed class ShownShip : Component
    {
        public int ship, skin;

        protected override void OnBegin()
        {
            var loader = new WKShipSkinLoader { playerCtrl = Get<PlayerController>() };
            // The loader is given its controller first and placed under the ship next; only then
            // does it load the skin.
            new SceneObject("Loader") { loader }.Place(Transform);
            loader.LoadShipSkin(ship, skin, -1);
        }
    }

    /// <summary>Fires without a battle around it.</summary>
    sealed class FiringRange : Component
    {
        /// <summary>
        /// From 0 on the level stays as it is; below 0 it follows the clock.
        /// </summary>
        public int fixedLevel, skin;
        public Label label;

        PlayerController gun;
        /// <summary>
        /// Seconds until the next shot. It starts at 0, so the first frame fires.
        /// </summary>
        float left;

        protected override void OnBegin() => gun = Get<PlayerController>();

        protected override void OnFrame()
        {
            // The remainder runs from 0 up to and including SUPER_LEVEL_BULL, a level each second,
            // and then begins at 0 again.
            var level = fixedLevel >= 0 ? fixedLevel : (int)Time.SinceLoad % (PlayerController.SUPER_LEVEL_BULL + 1);
            gun.super = level == PlayerController.SUPER_LEVEL_BULL;
            // Super mode is switched by the level alone here; an infinite end time keeps it from
            // running out in between.
            gun.timeSuperFinal = float.PositiveInfinity;
            gun.levelBull = Math.Min(level, SyncDataUtil.MAX_BULLET);
            gun.CheckShootBanned();
            InChildren<WKShipSkin>()?.ActivateLasers(true);
            label.Text = gun.super ? "SUPER" : $"LEVEL {level}";
            left -= Time.Delta;
            if (left > 0)
                return;
            // Adds the delay instead of setting it, so that lateness carries over: at -0.03 with a
            // delay of 0.2 the next shot comes after 0.17. A frame fires once at most.
            left += PlayerController.DelayOf(gun.typeBull, gun.levelBull, gun.super, evolved: false);
            ItemManager.SetSpaceshipSkinIndex(gun.typeBull + 1, skin); // the same ship may stand beside it in another one
            gun.Fire(gun.super);
        }
    }
}
