/*
 * Gallery pages that fire the ships' weapons without a battle. Each page places one or more guns
 * through Gun, which joins a PlayerController with a FiringRange and a label. Every frame
 * FiringRange sets the controller's level, fixed or rising with time, writes it on the label, and
 * calls Fire whenever its short rest is over.
 */
namespace Torvane;

/// <summary>The gallery's firing range: each ship's weapon, growing stronger by a level every second.</summary>
static class WeaponPages
{
    [GalleryPage("Weapons/Ship 1")]
    static SceneObject Ship1() => Range(0);

    [GalleryPage("Weapons/Ship 2")]
    static SceneObject Ship2() => Range(1);

    [GalleryPage("Weapons/Ship 3")]
    static SceneObject Ship3() => Range(2);

    [GalleryPage("Weapons/Ship 4")]
    static SceneObject Ship4() => Range(3);

    [GalleryPage("Weapons/Ship 7")]
    static SceneObject Ship7() => Range(6);

    /// <summary>All of them at one level.</summary>
    [GalleryPage("Weapons/All")]
    static SceneObject All()
    {
        var page = new SceneObject("Page");
        int[] ships = [0, 1, 2, 3, 6];
        // The shift by 2 centres the five ships, at x from -2.8 to 2.8; a longer list needs
        // another shift.
        for (var i = 0; i < ships.Length; i++)
            page.Add(Gun(ships[i], new((i - 2) * 1.4f, -4), level: 2));
        return page;
    }

    /// <summary>
    /// A negative level makes FiringRange count through the levels.
    /// </summary>
    static SceneObject Range(int ship) => new("Page") { Gun(ship, new(0, -4), level: -1) };

    static SceneObject Gun(int ship, Vector2 at, int level)
    {
        var label = new Label("", 30, Color.Hex("#BFF3FF"));
        label.Host.Transform.LocalPosition = new(0, -90);
        return new SceneObject("Ship", at: at, scale: 0.01f)
        {
            new PlayerController { typeBull = ship, flyInStartYoffset = 0 },
            new FiringRange { fixedLevel = level, label = label },
            label.Host,
        };
    }

    /// <summary>Fires without a battle around it.</summary>
    sealed class FiringRange : Component
    {
        const float Rest = 0.1f;

        public int fixedLevel;
        public Label label;

        PlayerController gun;
        float left;

        protected override void OnBegin() => gun = Get<PlayerController>();

        protected override void OnFrame()
        {
            // With the super power at level 16, second 16 shows it and second 17 starts again at
            // level 0.
            var level = fixedLevel >= 0 ? fixedLevel : (int)Time.SinceLoad % (PlayerController.SUPER_LEVEL_BULL + 1);
            gun.super = level == PlayerController.SUPER_LEVEL_BULL;
            gun.timeSuperFinal = float.PositiveInfinity;
            // The super power lies above the normal levels, so the weapon level stops at its
            // highest while super is set.
            gun.levelBull = Math.Min(level, SyncDataUtil.MAX_BULLET);
            label.Text = gun.super ? "SUPER" : $"LEVEL {level + 1}";
            left -= Time.Delta;
            if (left > 0)
                return;
            // The rest begins at 0, so the first volley leaves on the first frame.
            left = Rest;
            gun.Fire(gun.super);
        }
    }
}
